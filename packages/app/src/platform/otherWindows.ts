/**
 * Calls the listener when another window of the browser changes what is stored under a key. Returns the function that
 * stops this. A phone's app has no other windows.
 */
export const onStoredElsewhere =
  (_key: string, _listener: () => void): (() => void) =>
  () => {};
