import { useEffect, useState } from 'react';
import { duration } from '~/theme/tokens';

/**
 * After a row was deleted, returns the index from which the rows have moved up, for as long as the second tap of a
 * double tap may still come: it was meant for the deleted row. Returns Infinity at any other time.
 */
export function useMovedRows<Item>(data: readonly Item[], keyOf: (item: Item, index: number) => string) {
  const [last, setLast] = useState(data);
  const [movedFrom, setMovedFrom] = useState(Infinity);
  if (last !== data) {
    setLast(data);
    if (data.length === last.length - 1) {
      const place = data.findIndex((item, index) => keyOf(item, index) !== keyOf(last[index], index));
      if (place >= 0) setMovedFrom(place);
    }
  }
  useEffect(() => {
    if (movedFrom === Infinity) return;
    const timer = setTimeout(() => setMovedFrom(Infinity), duration.secondTap);
    return () => clearTimeout(timer);
  }, [movedFrom, last]);
  return movedFrom;
}
