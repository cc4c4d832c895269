import { useEffect, useState } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { Unit } from '~/graphql/stores/unitFragment';

/** How many milliseconds the placeholder shows after a change of unit, while that unit's offers load. */
const placeholderTime = 200;

/** The customer's club unit, and whether the placeholder for it can go. */
export function useUnitSelect() {
  const { favoriteUnit } = useConsumer();
  const [unit, setUnit] = useState<Unit | null>(null);
  const [settled, setSettled] = useState<string | null>();
  if (favoriteUnit?.id_erp && favoriteUnit !== unit) setUnit(favoriteUnit);

  const id = unit?._id ?? null;
  useEffect(() => {
    const timer = setTimeout(() => setSettled(id), placeholderTime);
    return () => clearTimeout(timer);
  }, [id]);

  return { unit, shimmerHide: settled === id };
}
