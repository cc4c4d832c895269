import type * as phone from './dismissKey';

const listeners: phone.DismissListener[] = [];

/** Listen in the capture phase, because text fields stop the event before it bubbles. */
const capture = true;

function onKeyDown(event: KeyboardEvent) {
  // while an accent is being composed, Escape only cancels that
  if (event.key !== 'Escape' || event.isComposing) return;
  if ([...listeners].reverse().some((listener) => listener())) event.preventDefault();
}

export const onDismissKey: typeof phone.onDismissKey = (listener) => {
  if (!listeners.length) document.addEventListener('keydown', onKeyDown, capture);
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.lastIndexOf(listener), 1);
    if (!listeners.length) document.removeEventListener('keydown', onKeyDown, capture);
  };
};
