import { useRef, useState } from 'react';
import { useNavigation } from '~/navigation/library';

/** Which step of a wizard shows. A customer who left a step has changed their mind about what it asked for. */
export function useStepsShown() {
  const navigation = useNavigation();
  const [position, setPosition] = useState(0);
  const visit = useRef(0);

  return {
    position,
    show(next: number) {
      visit.current++;
      setPosition(next);
    },
    /** For answers that take their time: tells whether the customer still stands where they asked. */
    fromHere() {
      const asked = visit.current;
      return () => visit.current === asked && navigation.isFocused();
    },
  };
}
