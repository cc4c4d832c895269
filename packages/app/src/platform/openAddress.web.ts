import type { openAddress as openOnPhone } from './openAddress';
import { outsideScheme } from './outsideAddress';

/** Opens a page in a tab of its own; for other addresses the browser asks the app that knows them. */
export const openAddress: typeof openOnPhone = async (address) => {
  const scheme = outsideScheme(address);
  if (!address || !scheme) return false;
  if (scheme !== 'http' && scheme !== 'https') {
    location.href = address;
    return true;
  }
  const tab = window.open(address, '_blank');
  if (!tab) return false;
  tab.opener = null; // the page must not steer this one
  return true;
};
