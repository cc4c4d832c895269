import Router from 'next/router';
import { dismissTopmost } from '~/platform/dismissKey.web';

interface Entry {
  /** The framework's name for it. */
  key: string;
  storeId?: string;
}

/** The entries of the browser's history that are known, in their order. */
let entries: Entry[] = [];
/** The place of the page that shows. */
let shown = -1;

const placeOf = (key: string) => entries.findIndex((entry) => entry.key === key);

/** Called when a page shows. */
export function noteEntry(storeId: string) {
  const { key } = history.state;
  if (placeOf(key) < 0) entries = [...entries.slice(0, shown + 1), { key }];
  shown = placeOf(key);
  entries[shown]!.storeId = storeId;
}

/** The store of the page to which going back would lead. */
export const storeBefore = () => entries[shown - 1]?.storeId;

const holds = new Set<() => boolean>();

/** Asks `hold` when the customer goes back. While it returns true, they stay. Returns the function that ends this. */
export function holdPage(hold: () => boolean) {
  holds.add(hold);
  return () => void holds.delete(hold);
}

let isOwnStep = false;
/** The page that shows, while the browser is on its way back to it. */
let returningTo: string | undefined;

/** Goes back even if something is still open over the page. */
export function goBack() {
  isOwnStep = true;
  Router.back();
}

/**
 * Going back first closes what is open over the page, as on a phone. The browser has already left the page's entry by
 * then, so it is sent there again. A new entry in its place wouldn't do: browsers skip those that the customer hasn't
 * asked for, and the next step back would lead out of the shop.
 */
function onStep(event: PopStateEvent) {
  const key = event.state?.key;
  const hasReturned = key === returningTo;
  const mayHold = !isOwnStep;
  returningTo = undefined;
  isOwnStep = false;
  if (!key || !entries[shown]) return;
  if (hasReturned) return event.stopImmediatePropagation();

  // entries from before a reload aren't known yet
  if (placeOf(key) < 0) {
    entries.unshift({ key });
    shown++;
  }
  const steps = shown - placeOf(key);
  if (!steps || !mayHold || !(dismissTopmost() || [...holds].some((hold) => hold()))) return;
  event.stopImmediatePropagation();
  returningTo = entries[shown]!.key;
  history.go(steps);
}

// in the capture phase, before the framework opens the page
if (typeof window !== 'undefined') window.addEventListener('popstate', onStep, { capture: true });
