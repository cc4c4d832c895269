import { ActivityIndicator } from 'react-native';
import Pdf from 'react-native-pdf';

export interface PdfViewProps {
  /** A web address. */
  uri: string;
  /** For screen readers. */
  title: string;
  onError: () => void;
}

/** Shows a PDF document, which the customer can scroll and zoom. */
export const PdfView = ({ uri, onError }: PdfViewProps) => (
  <Pdf
    // without a cache: the library would show the first version of an address for ever
    source={{ uri, cache: false }}
    trustAllCerts={false}
    renderActivityIndicator={() => <ActivityIndicator size="large" color="gray" />}
    onError={onError}
    style={fill}
  />
);

const fill = { flex: 1 } as const;
