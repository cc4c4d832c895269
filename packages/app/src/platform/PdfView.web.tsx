import type { PdfViewProps } from './PdfView';

/** The browser's own viewer, which also tells when there is nothing to view. */
export const PdfView = ({ uri, title }: PdfViewProps) => (
  <iframe src={uri} title={title} style={{ flex: 1, border: 0 }} />
);
