import Pdf from 'react-native-pdf';

export interface PdfViewProps {
  /** An address of the web. */
  uri: string;
  /** Its spoken name. */
  title: string;
  onError: () => void;
}

/** Shows a document to page through and zoom. */
export const PdfView = ({ uri, onError }: PdfViewProps) => (
  <Pdf source={{ uri, cache: true }} trustAllCerts={false} onError={onError} style={fill} />
);

const fill = { flex: 1 } as const;
