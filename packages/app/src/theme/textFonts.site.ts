/**
 * The fonts with Western Europe's letters only. They are half as large, which helps on a slow network, where they load
 * together with the page's code.
 */
export const textFonts: Record<string, number> = {
  Figtree_400Regular: require('@fontsource/figtree/files/figtree-latin-400-normal.woff2'),
  Figtree_400Regular_Italic: require('@fontsource/figtree/files/figtree-latin-400-italic.woff2'),
  Figtree_500Medium: require('@fontsource/figtree/files/figtree-latin-500-normal.woff2'),
  Figtree_600SemiBold: require('@fontsource/figtree/files/figtree-latin-600-normal.woff2'),
  Figtree_700Bold: require('@fontsource/figtree/files/figtree-latin-700-normal.woff2'),
};
