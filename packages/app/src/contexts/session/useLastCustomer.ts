import { useState } from 'react';
import { useConsumer } from './ConsumerProvider';

/**
 * The id of the current customer or, after the session has ended, of the last one. As a key, it keeps what was typed in
 * a step for a customer who logs in again, and resets the step for another one.
 */
export function useLastCustomer() {
  const id = useConsumer().consumerData?.id;
  const [last, setLast] = useState(id);
  if (id && id !== last) setLast(id);
  return id ?? last;
}
