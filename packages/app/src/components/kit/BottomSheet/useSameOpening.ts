import { useLayoutEffect, useRef } from 'react';

/**
 * Tells whether a sheet is still open as it was when a request began: by the time of the answer the customer may have
 * closed it and opened it again for something else. Call `const isSame = watchOpening()` before the request, and
 * `isSame()` before the answer closes the sheet or writes into it.
 */
export function useSameOpening(isOpen: boolean) {
  const opening = useRef(0);
  useLayoutEffect(() => () => void opening.current++, [isOpen]);
  return function watchOpening() {
    const openingAtCall = opening.current;
    return () => opening.current === openingAtCall;
  };
}
