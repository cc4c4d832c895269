import type { DismissListener, onDismissKey as OnDismissKey } from './dismissKey';

const listeners: DismissListener[] = [];

/** In the capture phase, because text fields stop the event before it bubbles. */
const inward = true;

function onKeyDown(event: KeyboardEvent) {
  // Escape also ends the choice of an accent or a suggestion
  if (event.key !== 'Escape' || event.isComposing) return;
  if (listeners.toReversed().some((listener) => listener())) event.preventDefault();
}

export const onDismissKey: typeof OnDismissKey = (listener) => {
  if (!listeners.length) document.addEventListener('keydown', onKeyDown, inward);
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.lastIndexOf(listener), 1);
    if (!listeners.length) document.removeEventListener('keydown', onKeyDown, inward);
  };
};
