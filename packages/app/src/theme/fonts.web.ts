import { fontSheet } from './fontSheet.web';

const sheet = document.createElement('style');
sheet.textContent = fontSheet;
document.head.append(sheet);

/** A browser draws at once, and fetches each font when a text first asks for it. */
export const useFontsReady = () => true;
