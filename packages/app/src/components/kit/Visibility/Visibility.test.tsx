/*
 * Renders each mix of conditions and compares the texts left on the screen.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Visibility } from './Visibility';

/**
 * The default stands before the cases here, which shows that its place doesn't matter.
 */
const shown = async (first: boolean, second: boolean, withDefault = true) => {
  await render(
    <Visibility.Root>
      {withDefault && (
        <Visibility.Default>
          <Text>default</Text>
        </Visibility.Default>
      )}
      <Visibility.Case condition={first}>
        <Text>first</Text>
      </Visibility.Case>
      <Visibility.Case condition={second}>
        <Text>second</Text>
      </Visibility.Case>
    </Visibility.Root>,
  );
  return screen.queryAllByText(/./).map((text) => text.props.children);
};

test('shows the first case whose condition holds, else the default, else nothing', async () => {
  expect(await shown(true, true)).toEqual(['first']);
  expect(await shown(false, true)).toEqual(['second']);
  expect(await shown(false, false)).toEqual(['default']);
  // Without a default, `Root` gives null, so the list of texts is empty.
  expect(await shown(false, false, false)).toEqual([]);
});
