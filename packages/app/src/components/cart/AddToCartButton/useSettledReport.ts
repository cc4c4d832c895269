import { useContext, useLayoutEffect, useState } from 'react';
import { offerTaps } from '~/contexts/cart/heldTaps';
import { onForegroundChange } from '~/platform/appState';
import { NavigationContext } from '~/navigation/library';

const pause = 400;

type Report = (quantity: number) => void;

/**
 * Keeps the quantity that was tapped last until the customer pauses. It is handed over at once when they leave the
 * screen or the app, and when what holds it goes away.
 */
function createDelay() {
  /** Where the quantity goes: to the owner of the stepper as it was last drawn. */
  let report: Report | undefined;
  let waiting: { quantity: number; stop: () => void } | undefined;

  const delay = {
    reportTo(next: Report) {
      report = next;
    },

    /** The quantity that is still to be handed over. */
    waiting: () => waiting?.quantity,

    handOver() {
      if (!waiting) return;
      const { quantity, stop } = waiting;
      waiting = undefined;
      stop();
      report?.(quantity);
    },

    /** `leaves` tells of the moment when the customer leaves the screen. */
    hold(quantity: number, leaves?: (listener: () => void) => () => void) {
      waiting?.stop();
      const timer = setTimeout(delay.handOver, pause);
      const stopWatching = [
        onForegroundChange(delay.handOver),
        offerTaps(delay.handOver),
        leaves?.(delay.handOver),
      ];
      waiting = {
        quantity,
        stop() {
          clearTimeout(timer);
          for (const stop of stopWatching) stop?.();
        },
      };
    },
  };
  return delay;
}

export function useSettledReport(report: Report) {
  const navigation = useContext(NavigationContext);
  const [delay] = useState(createDelay);

  // What is still waiting when the stepper goes is told to whom it was drawn for last.
  useLayoutEffect(() => delay.handOver, [delay]);
  useLayoutEffect(() => delay.reportTo(report));

  return {
    waiting: delay.waiting,
    handOver: delay.handOver,
    hold: (quantity: number) =>
      delay.hold(quantity, navigation && ((listener) => navigation.addListener('blur', listener))),
  };
}
