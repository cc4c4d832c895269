import { Card } from '~/components/kit/Card/Card';
import { Text } from '~/components/kit/Text/Text';
import { SavedCardItem } from '~/components/payment/SavedCard/SavedCardItem';
import { usePaymentMethod } from '../PaymentMethodProvider';

export function SavedCardList() {
  const { savedCards, savingId, onOpenSavedCardConfirmSheet, onOpenSavedCardDeleteSheet } =
    usePaymentMethod();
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
          loading={card.id === savingId}
          onPress={onOpenSavedCardConfirmSheet}
          onDeletePress={onOpenSavedCardDeleteSheet}
        />
      ))}
    </Card>
  );
}
