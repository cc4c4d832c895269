import type { ViewStyle } from 'react-native';

/** A gradient as a background, written as in CSS. */
export const gradient = (css: string): ViewStyle => ({ experimental_backgroundImage: css });
