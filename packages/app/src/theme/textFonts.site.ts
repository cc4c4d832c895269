/** The font with Western Europe's letters alone, in half the size: it shares a slow network with the page's code. */
export const textFonts: Record<string, number> = {
  Figtree_400Regular: require('@fontsource/figtree/files/figtree-latin-400-normal.woff2'),
  Figtree_400Regular_Italic: require('@fontsource/figtree/files/figtree-latin-400-italic.woff2'),
  Figtree_500Medium: require('@fontsource/figtree/files/figtree-latin-500-normal.woff2'),
  Figtree_600SemiBold: require('@fontsource/figtree/files/figtree-latin-600-normal.woff2'),
  Figtree_700Bold: require('@fontsource/figtree/files/figtree-latin-700-normal.woff2'),
};
