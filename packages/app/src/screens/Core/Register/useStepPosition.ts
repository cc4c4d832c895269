import { useRef, useState } from 'react';
import { useNavigation } from '~/navigation/library';

/** The current step of several. Late answers to a step change nothing once the customer has left it. */
export function useStepPosition() {
  const navigation = useNavigation();
  const [position, setPosition] = useState(0);
  const visit = useRef(0);

  return {
    position,
    show(next: number) {
      visit.current++;
      setPosition(next);
    },
    /** Returns a function that tells whether the customer is still on this step. */
    watchStep() {
      const watched = visit.current;
      return () => visit.current === watched && navigation.isFocused();
    },
  };
}
