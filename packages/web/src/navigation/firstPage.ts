import { tabStorage } from '~/platform/tabStorage';

interface Entry {
  /** The framework gives the entry a new one whenever the browser loads the page. */
  key: string;
}

const noteFor = ({ key }: Entry) => `first_page_${key}`;

/** The history's entry as the browser has loaded it, before the framework starts. Null unless this is a reload. */
let loadedEntry = typeof window === 'undefined' ? undefined : (history.state as Entry | null);

/** If a page's data is lost, the framework lets the browser load the page as a whole. */
const isLoadedByShop = () => history.length > 1 && document.referrer.startsWith(`${location.origin}/`);

/** Has to run before the customer goes on from the page that the browser has loaded. */
export function noteFirstPage() {
  if (loadedEntry === undefined) return;
  const isFirst = loadedEntry ? tabStorage.read(noteFor(loadedEntry)) : !isLoadedByShop();
  if (isFirst) tabStorage.write(noteFor(history.state), 'yes');
  loadedEntry = undefined;
}

/**
 * Whether the customer has come to this page by its address or from another site, and not from a page of the shop. Going
 * back would then leave the shop, and with it the message about what they have just done.
 */
export const isFirstPage = () => tabStorage.read(noteFor(history.state)) !== null;
