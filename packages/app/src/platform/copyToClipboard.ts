import { writeClipboard } from './clipboard';

export function copyToClipboard(text: string): void {
  void writeClipboard(text);
}
