import { useEffect, useEffectEvent, useRef } from 'react';
import type { ConsumerAddress } from '~/graphql/consumer/me';
import { AppEvents, Emitter } from '~/utils/emitter';

type Listener = (address: ConsumerAddress) => void;

/** The listener of the sheet that opened the address form last. */
let asking: Listener | undefined;

/** Tells every sheet, open or closed, about an address that was just created. */
export const announceAddress: Listener = (address) => Emitter.emit(AppEvents.onCreateAddress, address);

/** Tells only the sheet that asked for the address: an invoice address must not become the delivery address. */
export const answerAskingSheet: Listener = (address) => asking?.(address);

/** Calls `onCreate` with new addresses. Returns a function that the sheet calls before it opens the address form. */
export function useNewAddress(onCreate: Listener) {
  const tell = useEffectEvent(onCreate);
  const own = useRef<Listener>(undefined);

  useEffect(() => {
    const listener: Listener = (address) => tell(address);
    own.current = listener;
    const stop = Emitter.on(AppEvents.onCreateAddress, listener);
    return () => {
      stop();
      if (asking === listener) asking = undefined;
    };
  }, []);

  return () => {
    asking = own.current;
  };
}
