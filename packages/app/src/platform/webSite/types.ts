import type { Ref } from 'react';

export interface WebSiteHandle {
  /** To the page before, in the site's own history. */
  goBack: () => void;
  /** Empties what the open page has stored, where the app may. Settles when that is done. */
  empty: () => Promise<void>;
}

export interface WebSiteProps {
  ref?: Ref<WebSiteHandle>;
  /** Of a page: see `pageAddress`. */
  address: string;
  /** What a screen reader calls it. */
  label: string;
  /** Tells, whenever a page loads, whether there is one before it. */
  onLoad: (canGoBack: boolean) => void;
}
