import { fontSheet } from './fontSheet.web';

const sheet = document.createElement('style');
sheet.textContent = fontSheet;
document.head.append(sheet);

/** A browser shows text at once, and loads each font when it is first used. */
export const useFontsReady = () => true;
