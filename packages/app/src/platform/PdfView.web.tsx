import type { PdfViewProps } from './PdfView';

/** The browser's own PDF viewer, which also shows its own error message. */
export const PdfView = ({ uri, title }: PdfViewProps) => (
  <iframe src={uri} title={title} style={{ flex: 1, border: 0 }} />
);
