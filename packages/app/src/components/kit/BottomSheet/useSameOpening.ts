import { useLayoutEffect, useRef } from 'react';

/**
 * For answers that close a sheet or write into it: `const isSame = watchOpening()` goes before the question. By the time
 * of the answer the customer may have closed the sheet, and opened it again for something else.
 */
export function useSameOpening(isOpen: boolean) {
  const opening = useRef(0);
  useLayoutEffect(() => () => void opening.current++, [isOpen]);
  return function watchOpening() {
    const mine = opening.current;
    return () => opening.current === mine;
  };
}
