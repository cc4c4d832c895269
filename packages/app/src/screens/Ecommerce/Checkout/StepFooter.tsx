import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { CartFooter } from '~/components/cart/CartFooter/CartFooter';
import { useScreen } from '~/components/frame/Screen/ScreenProvider';
import { useReducedMotion } from '~/hooks/useReducedMotion';

interface StepFooterProps {
  content: RefObject<ScrollView | null>;
  total?: number;
}

/** Shows the total until the customer has scrolled to the step's `Intersect`. A press scrolls down to the button. */
export function StepFooter({ content, total }: StepFooterProps) {
  const { isIntersecting } = useScreen();
  const isStill = useReducedMotion();
  return (
    <CartFooter
      show={!isIntersecting}
      total={total}
      onPress={() => content.current?.scrollToEnd({ animated: !isStill })}
    />
  );
}
