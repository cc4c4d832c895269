import { useState } from 'react';
import { useConsumer } from './ConsumerProvider';

/**
 * Who is here, or was until their session ended. As the key of a step it keeps what was typed for a customer who logs
 * in again, and gives nothing of it to another.
 */
export function useLastCustomer() {
  const id = useConsumer().consumerData?.id;
  const [last, setLast] = useState(id);
  if (id && id !== last) setLast(id);
  return id ?? last;
}
