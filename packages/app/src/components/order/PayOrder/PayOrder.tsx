import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import type { ListedOrder } from '~/graphql/orders/orders';
import { textNamed } from '~/i18n/textNamed';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import { openAddress } from '~/platform/openAddress';

interface PayOrderProps {
  order: Pick<ListedOrder, 'id' | 'active' | 'pendingPayment' | 'onlinePayment'>;
  /** The screen with the button: an order's details, or the list of orders. */
  origin: 'detail' | 'history';
}

/** Such as "Pagar com Pix", or "Pagar compra" for a way to pay that the app doesn't know. */
export const payLabel = (payment: string | null | undefined) =>
  textNamed(
    'screen.order_details.payment_info.pay_button',
    payment,
    translate('screen.order_history.pay_order'),
  );

/** The button that pays an order. In the list of orders, an order without a due payment has a button to its details. */
export function PayOrder({ order, origin }: PayOrderProps) {
  const { push } = useRouter();
  const { id, active, pendingPayment, onlinePayment } = order;

  if (!pendingPayment) {
    if (origin === 'detail') return null;
    return (
      <Button mt="t1" testID="action_pay_button" onPress={() => push('/order_details', { query: { id } })}>
        screen.order_history.track_order
      </Button>
    );
  }
  if (!onlinePayment) return null;

  const { payment, redirectUrl, copyAndPasteLink } = onlinePayment;
  const label = payLabel(payment);
  const page = active ? redirectUrl : null;
  if (!page && !copyAndPasteLink) {
    // a card can't be charged from here, so a text tells the customer whom to ask
    return payment?.endsWith('_CARD') ? (
      <Text fontWeight="600" mt="t1">
        {label}
      </Text>
    ) : null;
  }
  return (
    <Button
      mt="t1"
      testID="action_pay_button"
      onPress={() => (page ? void openAddress(page) : push(`/pix?id=${id}&back=true`))}
    >
      {label}
    </Button>
  );
}
