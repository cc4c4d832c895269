/*
 * Draws the quantity stepper from the values and handlers of `useStepper`, and keeps no quantity
 * of its own. While the quantity is 0 it shows a lone plus button, or in the wide form a button
 * with a text. Above 0 the pill takes the full width, and the minus button and the amount join the
 * plus. A press runs through `useStepper` to the caller's `onChange`, so the drawing changes only
 * once the caller passes the new quantity back in.
 */
import { useId } from 'react';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { MovingView } from '~/platform/MovingView';
import { radius } from '~/theme/tokens';
import { AwesomeIcon, type IconName } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { Touchable, type TouchableProps } from '~/components/kit/Touchable/Touchable';
import { atOnce, edge, opening, useStepperStyles } from './styles';
import { useStepper, type AddToCartButtonProps } from './useStepper';

type RoundButtonProps = Pick<TouchableProps, 'series' | 'needsLook' | 'onPress' | 'style'> & {
  name: string;
  icon: IconName;
  side: number;
  isOff?: boolean;
  about?: string;
};

const spoken = textsIn('accessibility.component.add_to_cart');

/**
 * The touch area grows to 44 on each axis: a side of 28 gets (44 - 28) / 2 = 8 around it, and a
 * side of 44 or more gets 0. `isOff` only turns the button grey. Its `onPress` stays in place, so
 * that a press beyond a limit still reaches `useStepper`, which shows the limit's message.
 */
function RoundButton({ name, icon, side, isOff = false, about, style, ...props }: RoundButtonProps) {
  const styles = useStepperStyles();
  return (
    <Touchable
      {...props}
      accessibilityLabel={[translate(spoken(name)), about].filter(Boolean).join(': ')}
      testID={translate(spoken(name))}
      hitSlop={Math.max(0, (44 - side) / 2)}
      style={[styles.round, { width: side, height: side }, isOff && styles.off, style]}
    >
      <AwesomeIcon
        icon={icon}
        size={side > 40 ? 16 : 14}
        color={isOff ? 'gray.500' : 'client.secondary.color'}
      />
    </Touchable>
  );
}

/** Puts a product into the cart and changes its quantity: on a card, in a cart row, and on the product's page. */
export function AddToCartButton({ about, ...props }: AddToCartButtonProps) {
  const styles = useStepperStyles();
  const isStill = useReducedMotion();
  const adding = useId(); // "+" takes the place of "Adicionar", and customers press on
  const { quantity, onIncrement, onDecrement, totalLabel, showTrashIcon, disableAdd, ...form } =
    useStepper(props);
  const isWide = form.isAddWithSubtotal;
  const isOpen = quantity > 0;

  if (isWide && !isOpen) {
    return (
      <Button
        size="lg"
        testID={translate(spoken('increment_button'))}
        series={adding}
        onPress={onIncrement}
        {...(disableAdd && { bgColor: 'gray.100', color: 'gray.500' })}
      >
        Adicionar
      </Button>
    );
  }

  // The size comes as a string such as '28px'. `parseFloat` reads the leading 28 and ignores the
  // unit.
  const side = Number.parseFloat(form.addButtonSize);
  const padding = isWide ? 0 : edge;
  // A closed pill is a circle just around the plus: 28 + 2 * 2 = 32 wide. The wide form has
  // already returned when closed, so it reaches this only when open.
  const shape = isOpen
    ? { padding, width: '100%' as const }
    : { padding, width: side + 2 * padding, borderRadius: radius.full };
  // Later styles win: `off` must follow the pill's own background, and `atOnce` must follow
  // `opening` to set its duration to 0.
  return (
    <MovingView style={[styles.pill, shape, !isOpen && disableAdd && styles.off, opening, isStill && atOnce]}>
      {isOpen && (
        <>
          <RoundButton
            name="decrement_button"
            icon={showTrashIcon ? 'trash' : 'minus'}
            side={side}
            about={about}
            needsLook={showTrashIcon && 'around'}
            onPress={onDecrement}
            style={[styles.minus, { left: padding }]}
          />
          {/* catches presses beside the round buttons, which would otherwise open the product behind them */}
          <Touchable
            role="status"
            tabIndex={-1}
            hitSlop={0}
            dimTo={1}
            accessibilityLabel={`${translate(spoken('total_text'))}: ${totalLabel}`}
            style={[styles.amount, { marginLeft: side, minHeight: side }]}
          >
            <Text
              raw
              numberOfLines={1}
              fontSize={isWide ? 'md' : 'sm'}
              fontWeight="600"
              color="client.secondary.color"
              textAlign="center"
              testID={translate(spoken('total_text'))}
            >
              {totalLabel}
            </Text>
          </Touchable>
        </>
      )}
      <RoundButton
        name="increment_styled_button"
        icon="plus"
        side={side}
        isOff={disableAdd}
        about={about}
        series={adding}
        onPress={onIncrement}
      />
    </MovingView>
  );
}
