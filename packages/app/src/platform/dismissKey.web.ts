import type * as phone from './dismissKey';

const listeners: { press: phone.DismissListener; isClosable: () => boolean }[] = [];

/** Listen in the capture phase, because text fields stop the event before it bubbles. */
const capture = true;

function onKeyDown(event: KeyboardEvent) {
  // while an accent is being composed, Escape only cancels that
  if (event.key !== 'Escape' || event.isComposing) return;
  if ([...listeners].reverse().some(({ press }) => press())) event.preventDefault();
}

/** Closes what Escape closes, and returns whether there was anything. */
export function dismissTopmost() {
  for (const { press, isClosable } of [...listeners].reverse()) {
    if (!isClosable()) return false;
    if (press()) return true;
  }
  return false;
}

export const onDismissKey: typeof phone.onDismissKey = (press, isClosable = () => true) => {
  const listener = { press, isClosable };
  if (!listeners.length) document.addEventListener('keydown', onKeyDown, capture);
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
    if (!listeners.length) document.removeEventListener('keydown', onKeyDown, capture);
  };
};
