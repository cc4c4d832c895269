import Router from 'next/router';
import { dismissTopmost } from '~/platform/dismissKey.web';
import { tabStorage } from '~/platform/tabStorage';
import { isListOf, isObject, isText, readJson } from '~/utils/readJson';

const isServer = typeof window === 'undefined';

const storageKey = 'entries';
/** The entries of the browser's history in their order. The framework gives each a key. */
let entries =
  readJson(tabStorage.read(storageKey), isListOf(isObject({ key: isText, storeId: isText }))) ?? [];

const placeOf = (key?: string) => entries.findIndex((entry) => entry.key === key);

/** The place of the page that shows. After a reload it is the entry's, although the framework gives that a new key. */
let shown = isServer ? -1 : placeOf(history.state?.key);
let isReloaded = shown >= 0;

/** Called when a page shows. */
export function noteEntry(storeId: string) {
  const { key } = history.state;
  const known = placeOf(key);
  if (known >= 0) shown = known;
  else if (!isReloaded) entries = entries.slice(0, ++shown);
  isReloaded = false;
  entries[shown] = { key, storeId };
  tabStorage.write(storageKey, JSON.stringify(entries));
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
  if (!key) return;
  if (hasReturned) return event.stopImmediatePropagation();

  const place = placeOf(key);
  const steps = shown - place;
  if (place < 0 || !steps || !mayHold) return;
  const isHeld = dismissTopmost() || [...holds].some((hold) => hold());
  if (!isHeld) return;
  event.stopImmediatePropagation();
  returningTo = entries[shown]!.key;
  history.go(steps);
}

// in the capture phase, before the framework opens the page
if (!isServer) window.addEventListener('popstate', onStep, { capture: true });
