import { Linking } from 'react-native';
import { outsideScheme } from './outsideAddress';

/**
 * Hands an address from outside to the phone: a page, an app store, a payment app, a chat, a phone number.
 * Answers whether it opened. What would run code or read the phone's files is refused.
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
