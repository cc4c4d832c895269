import { useEffect, useEffectEvent, useRef } from 'react';
import type { ConsumerAddress } from '~/graphql/consumer/me';
import { AppEvents, Emitter } from '~/utils/emitter';

type Listener = (address: ConsumerAddress) => void;

/** The sheet from which the address form was opened last. */
let asking: Listener | undefined;

/** Tells every sheet, open or closed, about an address that was just created. */
export const announceAddress: Listener = (address) => Emitter.emit(AppEvents.onCreateAddress, address);

/** Tells only the sheet that asked for it: an address for an invoice is no place to deliver to. */
export const answerAskingSheet: Listener = (address) => asking?.(address);

/** Calls the listener with new addresses that concern its sheet; the answer notes that the sheet asks for one. */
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
