import type * as phone from './openAddress';
import { isPage, outsideScheme } from './outsideAddress';

/** Opens a web page in a new tab, and any other address in the app that the browser knows for it. */
export const openAddress: typeof phone.openAddress = async (address) => {
  if (!address || !outsideScheme(address)) return false;
  if (!isPage(address)) {
    location.href = address;
    return true;
  }
  const tab = window.open(address, '_blank');
  if (!tab) return false;
  tab.opener = null; // the opened page must not control this one
  return true;
};
