import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

interface PickedDocument {
  name: string;
  /** In bytes. */
  size: number;
  readBase64(): Promise<string>;
}

/** Lets the customer choose a document of one of these MIME types. Resolves to null if they choose none. */
export async function pickDocument(types: string[]): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ type: types });
  if (!assets?.[0]) return null;
  const { uri, name, size } = assets[0];
  const file = new File(uri);
  return { name, size: size ?? file.size, readBase64: () => file.base64() };
}
