/*
 * Shows the customer's saved cards with actions to pay with one or delete it, both of which open a
 * confirmation sheet through the context.
 */
import { Card } from '~/components/kit/Card/Card';
import { Text } from '~/components/kit/Text/Text';
import { SavedCardItem } from '~/components/payment/SavedCard/SavedCardItem';
import { usePaymentMethod } from '../PaymentMethodProvider';

export function SavedCardList() {
  const { savedCards, stateOf, onOpenSavedCardConfirmSheet, onOpenSavedCardDeleteSheet } = usePaymentMethod();
  // Leaves out the heading and card as well, also once the last saved card has been deleted.
  if (!savedCards.length) return null;
  return (
    <Card gap="t3">
      <Text role="heading" fontWeight="600">
        screen.checkout.payment_method.payment_options
      </Text>
      {savedCards.map((card) => (
        <SavedCardItem
          key={card.id}
          data={card}
          {...stateOf(card.id)}
          onPress={onOpenSavedCardConfirmSheet}
          onDeletePress={onOpenSavedCardDeleteSheet}
        />
      ))}
    </Card>
  );
}
