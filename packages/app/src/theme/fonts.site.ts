/** The page's head names the fonts. */
export const useFontsReady = () => true;
