/*
 * Draws a stepper from what `useAddToCartButton` returns, and keeps no quantity of its own. At
 * zero it shows a lone plus button, or a wide labelled button if `isAddWithSubtotal` is set. Above
 * zero the pill opens and adds a minus or trash button and the amount. Taps go to the hook's
 * handlers, and a changed quantity comes back through the same hook.
 */
import { View } from 'react-native';
import { useReducedMotion } from '../../hooks/useReducedMotion';
import { translate } from '../../i18n/translate';
import { MovingView } from '../../platform/MovingView';
import { AwesomeIcon, type IconName } from '../AwesomeIcon/AwesomeIcon';
import { Button } from '../Button/Button';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { useAddToCartButton } from './AddToCartButtonProvider';
import { useStepperStyles } from './styles';

const spoken = 'accessibility.component.add_to_cart';

interface RoundButtonProps {
  icon: IconName;
  name: string;
  onPress: () => void;
  /**
   * Changes the colours alone. `onPress` stays connected, so the handler decides what a tap does.
   */
  isOff?: boolean;
}

function RoundButton({ icon, name, onPress, isOff = false }: RoundButtonProps) {
  const styles = useStepperStyles();
  const { addButtonSize } = useAddToCartButton();
  return (
    <Touchable
      accessibilityLabel={name}
      testID={translate(name)}
      hitSlop={8}
      onPress={onPress}
      width={addButtonSize}
      height={addButtonSize}
      style={[styles.round, isOff && styles.off]}
    >
      <AwesomeIcon icon={icon} size={14} color={isOff ? 'gray.500' : 'client.secondary.color'} />
    </Touchable>
  );
}

export function AddToCartButtonComponent() {
  const styles = useStepperStyles();
  const isStill = useReducedMotion();
  const { quantity, onIncrement, onDecrement, totalLabel, showTrashIcon, disableAdd, isAddWithSubtotal } =
    useAddToCartButton();

  // With a subtotal, the pill below is therefore reached only when there is a quantity.
  if (isAddWithSubtotal && !quantity) {
    return (
      <Button
        size="lg"
        accessibilityLabel={`${spoken}.increment_button`}
        testID={translate(`${spoken}.increment_button`)}
        onPress={onIncrement}
      >
        Adicionar
      </Button>
    );
  }
  // The comparison `quantity > 0` matters: a bare `quantity &&` would yield 0, which React Native
  // can't render outside a text.
  return (
    <MovingView style={[styles.pill, quantity ? styles.open : styles.closed, isStill && styles.still]}>
      {quantity > 0 && (
        <>
          <RoundButton
            icon={showTrashIcon ? 'trash' : 'minus'}
            name={`${spoken}.decrement_button`}
            onPress={onDecrement}
          />
          <View style={styles.amount}>
            <Text raw numberOfLines={1} fontWeight="600" color="client.secondary.color">
              {totalLabel}
            </Text>
          </View>
        </>
      )}
      <RoundButton
        icon="plus"
        name={`${spoken}.increment_styled_button`}
        onPress={onIncrement}
        isOff={disableAdd}
      />
    </MovingView>
  );
}
