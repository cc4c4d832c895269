import type { TextInputProps } from 'react-native';

/** Reports how far from its left edge a text field is pressed. */
export const onPressAt = (action: (x: number) => void): Pick<TextInputProps, 'onPressIn'> => ({
  onPressIn: (event) => action(event.nativeEvent.locationX),
});
