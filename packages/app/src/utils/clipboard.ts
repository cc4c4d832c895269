/*
 * Hands text to the platform's clipboard and discards the result, so callers can't wait for it.
 */
import { writeClipboard } from '../platform/clipboard';

export function copyToClipboard(text: string): void {
  void writeClipboard(text);
}
