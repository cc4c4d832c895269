import { ActivityIndicator } from 'react-native';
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
  <Pdf
    // asked for each time: the library would keep the first document of an address for good
    source={{ uri, cache: false }}
    trustAllCerts={false}
    renderActivityIndicator={() => <ActivityIndicator size="large" color="gray" />}
    onError={onError}
    style={fill}
  />
);

const fill = { flex: 1 } as const;
