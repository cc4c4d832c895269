import { onDismissKey } from './dismissKey';

/** Takes over the phone's back key; answers the way to give it back. */
export const onBackKey = (action: () => void): (() => void) =>
  onDismissKey(() => {
    action();
    return true;
  });
