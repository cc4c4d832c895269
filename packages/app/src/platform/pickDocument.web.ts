/*
 * Lets the customer pick a file in the browser, rejects one of another type, and returns its name
 * and size. The content is encoded only when `readBase64` is called.
 */
import { getDocumentAsync } from 'expo-document-picker';
import type * as phone from './pickDocument';

const readBase64 = (file: File) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^.*?,/, '')); // without "data:…;base64,"
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });

const matches = (file: File, type: string) => file.type.startsWith(type.replace('*', ''));

export const pickDocument: typeof phone.pickDocument = async (types) => {
  const { assets } = await getDocumentAsync({ type: types, base64: false });
  const file = assets?.[0]?.file;
  if (!file) return null;
  // in a browser's file dialogue the customer can also choose other types
  if (!types.some((type) => matches(file, type))) throw new Error(`"${file.name}" is of type "${file.type}"`);
  return { name: file.name, size: file.size, readBase64: () => readBase64(file) };
};
