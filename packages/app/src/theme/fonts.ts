import { useFonts } from 'expo-font';
import { iconFonts } from './fontFiles';
import { textFonts } from './textFonts';

const fonts = { ...textFonts, ...iconFonts };

/** Whether the fonts are loaded. They are part of the app, so this only takes a moment, behind the splash screen. */
export function useFontsReady() {
  const [loaded, error] = useFonts(fonts);
  return loaded || error !== null;
}
