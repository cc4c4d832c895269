import { Linking } from 'react-native';
import { outsideScheme } from './outsideAddress';

/**
 * Opens an address outside the app: a web page, an app store, a payment app, a chat or a phone number. Resolves to
 * whether it opened. Addresses that could run code or read the phone's files are refused.
 */
export async function openAddress(address: string | null | undefined): Promise<boolean> {
  if (!address || !outsideScheme(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
