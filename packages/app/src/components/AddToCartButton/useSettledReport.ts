import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect, useState } from 'react';
import { onForegroundChange } from '../../platform/appState';

const pause = 400;

type Report = (quantity: number) => void;

/**
 * Keeps the quantity that was tapped last until the customer pauses. It is handed over at once when they leave the
 * screen or the app, and when what holds it goes away.
 */
function createDelay() {
  let waiting: { quantity: number; stop: () => void } | undefined;

  const delay = {
    /** Where the quantity goes: to whoever owned the stepper when it was last drawn. */
    report: undefined as Report | undefined,

    /** The quantity that is still to be handed over. */
    waiting: () => waiting?.quantity,

    handOver() {
      if (!waiting) return;
      const { quantity, stop } = waiting;
      waiting = undefined;
      stop();
      delay.report?.(quantity);
    },

    /** `leaves` tells of the moment when the customer leaves the screen. */
    hold(quantity: number, leaves?: (listener: () => void) => () => void) {
      waiting?.stop();
      const timer = setTimeout(delay.handOver, pause);
      const stopWatching = [onForegroundChange(delay.handOver), leaves?.(delay.handOver)];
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

  // Runs before the next owner's report takes its place, so what is waiting never goes to another product.
  useLayoutEffect(() => delay.handOver, [delay]);
  useLayoutEffect(() => {
    delay.report = report;
  });

  return {
    waiting: delay.waiting,
    handOver: delay.handOver,
    hold: (quantity: number) =>
      delay.hold(quantity, navigation && ((listener) => navigation.addListener('blur', listener))),
  };
}
