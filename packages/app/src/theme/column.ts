import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

/** The widest column for texts, choices and forms. In a wide window it stands in the middle. */
export const column = { width: '100%', maxWidth: 600, alignSelf: 'center' } as const;

/** The horizontal padding in the style of a scroll view's content. */
export function sidesOf(content: StyleProp<ViewStyle>) {
  const { paddingHorizontal, padding = 0 }: ViewStyle = StyleSheet.flatten(content) ?? {};
  return Number(paddingHorizontal ?? padding);
}

/** Limits a scroll view's content to the column's width, not counting its padding. */
export const columnOf = (content: StyleProp<ViewStyle>) => [
  { ...column, maxWidth: column.maxWidth + 2 * sidesOf(content) },
  content,
];
