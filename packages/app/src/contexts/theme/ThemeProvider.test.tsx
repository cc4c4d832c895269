/*
 * Renders `ThemeProvider` over a mocked app configuration and reads the primary colour back as
 * text.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useTheme } from '~/theme/ThemeContext';
import { ThemeProvider } from './ThemeProvider';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. The value is read at each render, so a test can change it in between.
 */
let mockConfiguration: object | undefined;
jest.mock('../app/AppProvider', () => ({ useApp: () => ({ configuration: mockConfiguration }) }));

const Primary = () => <Text>{useTheme().colors.client.primary.backgroundColor}</Text>;
/**
 * A function, because React can skip rendering when it gets the very same element again.
 */
const app = () => (
  <ThemeProvider>
    <Primary />
  </ThemeProvider>
);

test('the last colours stay while the next configuration loads', async () => {
  mockConfiguration = { consumerApp: { assets: { app: { colors: { primary: '#0B6B43' } } } } };
  await render(app());
  expect(screen.getByText('#0B6B43')).toBeOnTheScreen();

  mockConfiguration = undefined;
  await screen.rerender(app());
  expect(screen.getByText('#0B6B43')).toBeOnTheScreen();

  mockConfiguration = { consumerApp: { assets: { app: { colors: { primary: '#1749A0' } } } } };
  await screen.rerender(app());
  expect(screen.getByText('#1749A0')).toBeOnTheScreen();
});
