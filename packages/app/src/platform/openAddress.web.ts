import type { openAddress as openOnPhone } from './openAddress';
import { isPage, outsideScheme } from './outsideAddress';

/** Opens a page in a tab of its own; for other addresses the browser asks the app that knows them. */
export const openAddress: typeof openOnPhone = async (address) => {
  if (!address || !outsideScheme(address)) return false;
  if (!isPage(address)) {
    location.href = address;
    return true;
  }
  const tab = window.open(address, '_blank');
  if (!tab) return false;
  tab.opener = null; // the page must not steer this one
  return true;
};
