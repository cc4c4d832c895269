/*
 * Draws one payment method as a pressable list row and takes its loading and disabled state from
 * the payment context.
 */
import type { ComponentType } from 'react';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { Separator } from '~/components/kit/Separator/Separator';
import { usePaymentMethod } from '../PaymentMethodProvider';

interface MethodRowProps {
  /**
   * Must be the id that payOnline or payOnDelivery passes to save, or the row never shows its
   * loading state.
   */
  id: string;
  /** Shown as it is, without a translation. */
  title: string;
  /**
   * A component rather than an element, so callers should keep its identity stable between
   * renders.
   */
  Icon: ComponentType;
  isLast: boolean;
  onPress: () => void;
}

const Forward = () => <AwesomeIcon icon="caret-right" size="2xl" color="client.secondary.backgroundColor" />;

export function MethodRow({ id, title, Icon, isLast, onPress }: MethodRowProps) {
  const { stateOf } = usePaymentMethod();
  return (
    <>
      <ListItem
        {...stateOf(id)}
        title={title}
        raw
        PrefixComponent={Icon}
        SuffixComponent={Forward}
        testID={`paymentType${id}`}
        minHeight={60}
        onPress={onPress}
      />
      {!isLast && <Separator color="gray.100" />}
    </>
  );
}
