import type { Ref } from 'react';

export interface WebSiteHandle {
  /** Goes back one page in the site's history. */
  goBack: () => void;
  /** Deletes what the open page has stored, if the app may. Resolves when that is done. */
  empty: () => Promise<void>;
}

export interface WebSiteProps {
  ref?: Ref<WebSiteHandle>;
  /** The address of a web page: see `pageAddress`. */
  address: string;
  /** For screen readers. */
  label: string;
  /** Called when a page has loaded; `canGoBack` says whether there is one before it. */
  onLoad: (canGoBack: boolean) => void;
}
