import * as Clipboard from 'expo-clipboard';

/** Answers whether the text can be pasted now. */
export const copyToClipboard = (text: string): Promise<boolean> =>
  Clipboard.setStringAsync(text).catch(() => false);
