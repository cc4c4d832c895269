import { onDismissKey } from './dismissKey';

/** Takes over the phone's back key. Returns the function that releases it. */
export const onBackKey = (action: () => void): (() => void) =>
  onDismissKey(() => {
    action();
    return true;
  });
