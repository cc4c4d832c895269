import Router from 'next/router';
import { dismissTopmost } from '~/platform/dismissKey.web';

/** What an entry of the browser's history keeps about itself, also when the browser loads its page anew. */
interface Entry {
  /** Each page that the customer opens has the next number. */
  place: number;
  /** The store of the page from which they have opened this one. */
  storeBefore?: string;
  pathBefore?: string;
}

const isServer = typeof window === 'undefined';

/**
 * The entry at which the browser is. A page that is opened by its address begins a new count: going back from it loads
 * a whole page, too, so the numbers before it are never needed.
 */
let entry: Entry = (!isServer && history.state?.entry) || { place: 0 };
let shownStoreId: string | undefined;

/** Called when a page shows. */
export function noteStore(storeId: string) {
  shownStoreId = storeId;
}

/** The store of the page to which going back would lead. Unknown on a page that was opened by its address. */
export const storeBefore = () => entry.storeBefore;

/** The path of that page. */
export const pathBefore = () => entry.pathBefore;

/** Adds what an entry keeps about itself to what the framework writes into it. */
function extend(method: 'pushState' | 'replaceState', next: () => Entry) {
  const write = history[method].bind(history);
  history[method] = (state, title, address) => {
    const written = next();
    write({ ...state, entry: written }, title, address);
    entry = written;
  };
}

const holds = new Set<() => boolean>();

/** Asks `hold` when the customer goes back. While it returns true, they stay. Returns the function that ends this. */
export function holdPage(hold: () => boolean) {
  holds.add(hold);
  return () => void holds.delete(hold);
}

/** The place to which the shop itself goes back. */
let ownStep: number | undefined;
/** Whether the browser is on its way back to the page that shows. */
let isReturning = false;

/** Goes back even if something is still open over the page. */
export function goBack() {
  ownStep = entry.place - 1;
  Router.back();
}

/**
 * Going back first closes what is open over the page, as on a phone. The browser has already left the page's entry by
 * then, so it is sent there again. A new entry in its place wouldn't do: browsers skip those that the customer hasn't
 * asked for, and the next step back would lead out of the shop.
 */
function onStep(event: PopStateEvent) {
  const next: Entry = event.state?.entry ?? entry;
  const steps = entry.place - next.place;
  const hasReturned = isReturning && steps === 0;
  const mayHold = steps !== 0 && next.place !== ownStep;
  isReturning = false;
  ownStep = undefined;
  if (hasReturned) return event.stopImmediatePropagation();

  const isHeld = mayHold && (dismissTopmost() || [...holds].some((hold) => hold()));
  if (!isHeld) {
    entry = next;
    return;
  }
  event.stopImmediatePropagation();
  isReturning = true;
  history.go(steps);
}

if (!isServer) {
  extend('pushState', () => ({
    place: entry.place + 1,
    storeBefore: shownStoreId,
    pathBefore: location.pathname,
  }));
  extend('replaceState', () => entry);
  // in the capture phase, before the framework opens the page
  window.addEventListener('popstate', onStep, { capture: true });
}
