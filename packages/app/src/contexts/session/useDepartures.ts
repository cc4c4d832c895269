import { useState } from 'react';
import { useConsumer } from './ConsumerProvider';

/**
 * How many customers have gone since the calling component was there. As a key it leaves nothing of theirs on a page,
 * and a guest who logs in finds the page as it was.
 */
export function useDepartures() {
  const id = useConsumer().consumerData?.id;
  const [last, setLast] = useState({ id, departures: 0 });
  if (id === last.id) return last.departures;
  const next = { id, departures: last.departures + (last.id ? 1 : 0) };
  setLast(next);
  return next.departures;
}
