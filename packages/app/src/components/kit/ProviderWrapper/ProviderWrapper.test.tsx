/*
 * Uses plain views as providers and checks which contains which: the first holds the second, and
 * the second holds the children.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { ProviderWrapper } from './ProviderWrapper';

test('the first provider is the outermost', async () => {
  await render(
    <ProviderWrapper providers={[<View key="app" testID="app" />, <View key="theme" testID="theme" />]}>
      <View testID="screen" />
    </ProviderWrapper>,
  );
  expect(screen.getByTestId('app')).toContainElement(screen.getByTestId('theme'));
  expect(screen.getByTestId('theme')).toContainElement(screen.getByTestId('screen'));
});
