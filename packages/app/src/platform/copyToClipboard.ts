import * as Clipboard from 'expo-clipboard';

/** Resolves to whether the text was copied. */
export const copyToClipboard = (text: string): Promise<boolean> =>
  Clipboard.setStringAsync(text).catch(() => false);
