import { useFonts } from 'expo-font';
import { iconFonts } from './fontFiles';
import { textFonts } from './textFonts';

const fonts = { ...textFonts, ...iconFonts };

/** Whether texts can be drawn. The files are part of the app, so that takes a moment under the splash screen. */
export function useFontsReady() {
  const [loaded, error] = useFonts(fonts);
  return loaded || error !== null;
}
