/*
 * Checks the colour of the dot under a theme whose general composition is MINIMAL.
 */
import { render, screen } from '@testing-library/react-native';
import { themeOf } from '~/theme/theme';
import { ThemeContext } from '~/theme/ThemeContext';
import { UnreadDot } from './UnreadDot';

test('the dot can be seen on the white menus, also with the retailer’s plainest colours', async () => {
  // For MINIMAL the dot falls back to PRIMARY, and the reversed scheme then has the secondary
  // colour as its background.
  const theme = themeOf({ secondary: '#FFC233', composition: { general: 'MINIMAL' } });
  await render(<UnreadDot />, {
    wrapper: ({ children }) => <ThemeContext value={theme}>{children}</ThemeContext>,
  });
  expect(screen.root).toHaveStyle({ backgroundColor: '#FFC233' });
});
