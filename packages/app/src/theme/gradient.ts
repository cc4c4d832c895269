import type { ViewStyle } from 'react-native';

/** A background that goes from one colour to another, written as in CSS. */
export const gradient = (css: string): ViewStyle => ({ experimental_backgroundImage: css });
