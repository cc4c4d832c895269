/*
 * Writes a text to the clipboard; unlike in `copyToClipboard`, a rejection reaches the caller.
 */
import * as Clipboard from 'expo-clipboard';

export const writeClipboard = (text: string): Promise<unknown> => Clipboard.setStringAsync(text);
