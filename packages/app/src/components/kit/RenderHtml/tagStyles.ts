/*
 * Decides how each HTML tag looks and divides a style between a text and its box. `byTag` builds
 * the table from the theme, and `useTagStyles` offers it to components. `splitStyle` then parts a
 * single style object by the names in `inherited`, so a tag can list both kinds together.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import type { Theme } from '~/theme/theme';
import { makeThemed } from '~/theme/ThemeContext';
import { space, typeSize } from '~/theme/tokens';

export type TagStyles = Partial<Record<string, TextStyle>>;

const byTag = ({ colors, fontSizes, fontWeights, fontStyles }: Theme): TagStyles => {
  const bold = fontWeights['700'];
  const heading = (size: number) => ({ ...bold, fontSize: size });
  const underlined = { textDecorationLine: 'underline' } as const;
  const struck = { textDecorationLine: 'line-through' } as const;
  // A tag without an entry has no style of its own. The zero gaps of the table tags override the
  // gap that `drawBlock` gives its blocks.
  return {
    div: { color: colors.gray[600] },
    h1: heading(fontSizes['2xl']),
    h2: heading(fontSizes.xl),
    h3: heading(fontSizes.lg),
    h4: heading(fontSizes.md),
    h5: heading(fontSizes.sm),
    h6: heading(fontSizes.sm),
    b: bold,
    strong: bold,
    dt: bold,
    i: fontStyles.italic,
    em: fontStyles.italic,
    cite: fontStyles.italic,
    u: underlined,
    ins: underlined,
    a: underlined,
    s: struck,
    del: struck,
    strike: struck,
    small: { fontSize: fontSizes.xs },
    center: { textAlign: 'center' },
    blockquote: { paddingLeft: space.t3, borderLeftWidth: 2, borderLeftColor: colors.gray[300] },
    dd: { paddingLeft: space.t4 },
    hr: { height: 1, backgroundColor: colors.gray[200] },
    ul: { gap: space.t1 },
    ol: { gap: space.t1 },
    table: { gap: 0 },
    thead: { gap: 0 },
    tbody: { gap: 0 },
    tr: {
      flexDirection: 'row',
      paddingVertical: space.t1,
      borderBottomWidth: 1,
      borderBottomColor: colors.gray[200],
    },
    th: { ...bold, flex: 1 },
    td: { flex: 1 },
  };
};

export const useTagStyles = makeThemed(byTag);

/**
 * A property that isn't named here goes to the box and never reaches the texts inside.
 */
const inherited = new Set([
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textTransform',
]);

/** Splits a tag's style into what its texts inherit and what applies to its own box. */
export function splitStyle(style: TextStyle = {}) {
  // `{ fontSize: 16, padding: 4 }` puts the padding in `box` and the size in `text`. What
  // `typeSize` adds for 16 lies beneath the style's own values, so a `lineHeight` written there
  // wins.
  const entries = Object.entries(StyleSheet.flatten(style));
  const text: TextStyle = Object.fromEntries(entries.filter(([name]) => inherited.has(name)));
  return {
    text: text.fontSize ? { ...typeSize(text.fontSize), ...text } : text,
    box: Object.fromEntries(entries.filter(([name]) => !inherited.has(name))),
  };
}
