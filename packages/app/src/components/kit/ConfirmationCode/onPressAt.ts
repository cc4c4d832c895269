import type { TextInputProps } from 'react-native';

/** Tells how far from its left edge a text field was pressed. */
export const onPressAt = (action: (x: number) => void): Pick<TextInputProps, 'onPressIn'> => ({
  onPressIn: (event) => action(event.nativeEvent.locationX),
});
