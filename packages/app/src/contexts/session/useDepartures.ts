import { useState } from 'react';
import { useConsumer } from './ConsumerProvider';

/**
 * Counts how many customers have left since the calling component was mounted. As a key, the number resets a page after
 * a customer has left, but not when a guest logs in.
 */
export function useDepartures() {
  const id = useConsumer().consumerData?.id;
  const [last, setLast] = useState({ id, departures: 0 });
  if (id === last.id) return last.departures;
  const next = { id, departures: last.departures + (last.id ? 1 : 0) };
  setLast(next);
  return next.departures;
}
