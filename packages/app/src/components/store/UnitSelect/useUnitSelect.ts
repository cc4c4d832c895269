import { useEffect, useState } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { Unit } from '~/graphql/stores/unitFragment';

/** Milliseconds in which what belongs to another unit can come. */
const pause = 200;

/** The customer's club unit, and whether it has been the same for a moment. */
export function useUnitSelect() {
  const { favoriteUnit } = useConsumer();
  const [unit, setUnit] = useState<Unit | null>(null);
  const [settled, setSettled] = useState<string | null>();
  if (favoriteUnit?.id_erp && favoriteUnit !== unit) setUnit(favoriteUnit);

  const id = unit?._id ?? null;
  useEffect(() => {
    const timer = setTimeout(() => setSettled(id), pause);
    return () => clearTimeout(timer);
  }, [id]);

  return { unit, shimmerHide: settled === id };
}
