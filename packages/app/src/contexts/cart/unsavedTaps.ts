import { storage } from '~/platform/storage';
import { isFlag, isListOf, isOptional, isNumber, isObject, isText, readJson } from '~/utils/readJson';
import type { CartItem } from '~/rules/product';
import { readSession } from '../session/readSession';
import { lineIn, type LiveCart } from './liveCart';
import { putOnTop, type Tapped } from './putOnTop';
import type { CartRequests } from './requests';

const key = 'unsavedTaps';

interface KeptTaps {
  customer: string;
  storeId: string;
  keptAt: number;
  taps: ({ productId: string; variantId?: string } & Tapped)[];
}

const areKeptTaps = isObject<KeptTaps>({
  customer: isText,
  storeId: isText,
  keptAt: isNumber,
  taps: isListOf(
    isObject({
      productId: isText,
      variantId: isOptional(isText),
      seen: isNumber,
      wanted: isNumber,
      isSent: isFlag,
    }),
  ),
});

/** In milliseconds. Later, the customer may have changed the cart elsewhere. */
const longestPause = 60_000;

/** Keeps what the gateway hasn't answered yet, in case the page is reloaded or the app closed. */
export function keepTaps({ shown, requests: { storeId }, unsavedTaps: taps }: LiveCart) {
  const customer = shown.cart?.consumerId ?? readSession().consumer?.id;
  if (!customer || !taps.length) return;
  storage.write(key, JSON.stringify({ customer, storeId, keptAt: Date.now(), taps } satisfies KeptTaps));
}

export const forgetTaps = () => storage.remove(key);

/** Saves a line in place of the one that the cart held a moment ago. */
async function saveLine(
  requests: CartRequests,
  line: Parameters<CartRequests['save']>[0],
  held?: Pick<CartItem, 'id' | 'quantity'>,
) {
  if (!line.quantity) return held && requests.remove(held.id);
  const id = await requests.save(line);
  if (!held || !id || id === held.id) return;
  // a new line: the cart was ordered in between, and only what was tapped on top of it is left to buy
  const quantity = putOnTop(0, { seen: held.quantity, wanted: line.quantity, isSent: false });
  await saveLine(requests, { ...line, quantity }, { id, quantity: 0 });
}

/** Saves what was kept a moment ago. Some of it may have reached the gateway all the same. */
export async function restoreTaps(liveCart: LiveCart) {
  const kept = readJson(storage.read(key), areKeptTaps);
  forgetTaps();
  const { requests } = liveCart;
  if (kept?.storeId !== requests.storeId || Date.now() - kept.keptAt > longestPause) return;
  await liveCart.changeWholeCart(async () => {
    const cart = await requests.fetch();
    if (cart?.consumerId !== kept.customer) return;
    for (const { productId, variantId, ...tapped } of kept.taps) {
      const held = lineIn(cart, productId);
      const quantity = putOnTop(held?.quantity ?? 0, tapped);
      await saveLine(requests, { productId, quantity, variantId }, held);
    }
  });
}
