import { AppEvents, Emitter } from './emitter';

/**
 * Remembers the messages that something has shown, so that they can go away when it begins again: one about a failure
 * mustn't stand over what has worked since.
 */
export function lastMessages() {
  const shown: (() => void)[] = [];
  /** Remembers all messages until the returned function is called. */
  const watch = () => Emitter.on<() => void>(AppEvents.onMessage, (hide) => void shown.push(hide));
  return {
    watch,
    /** Remembers what `show` shows at once. */
    remember(show: () => void) {
      const stop = watch();
      show();
      stop();
    },
    hide() {
      for (const hide of shown.splice(0)) hide();
    },
  };
}
