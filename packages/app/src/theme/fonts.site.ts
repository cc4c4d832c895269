/** The fonts are in the page's head. */
export const useFontsReady = () => true;
