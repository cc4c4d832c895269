import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

/** What is read, chosen or filled in is no wider than this, in a browser's wide window too. */
export const column = { width: '100%', maxWidth: 600, alignSelf: 'center' } as const;

/** The room that a scrolling content's style keeps at its sides. */
export function sidesOf(content: StyleProp<ViewStyle>) {
  const { paddingHorizontal, padding = 0 }: ViewStyle = StyleSheet.flatten(content) ?? {};
  return Number(paddingHorizontal ?? padding);
}

/** A scrolling content as a column, its sides beside that. */
export const columnOf = (content: StyleProp<ViewStyle>) => [
  { ...column, maxWidth: column.maxWidth + 2 * sidesOf(content) },
  content,
];
