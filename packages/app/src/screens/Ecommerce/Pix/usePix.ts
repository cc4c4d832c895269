import { useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { Animation } from '~/components/kit/Animation/Animation';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import type { OrderStatus } from '~/graphql/enums';
import { useSeenOrder } from '~/components/order/useSeenOrder';
import { useOrderDetailsQuery } from '~/graphql/orders/orderDetails';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import { copyToClipboard } from '~/platform/copyToClipboard';

/** Milliseconds that a payment may take to reach the store. */
const paymentDelay = 10_000;
const failures: OrderStatus[] = ['DENIED', 'CANCELED', 'REFUNDED'];

const say = (name: string) => translate(`screen.pix.${name}`);

/** Loads the order, copies its code and checks its payment. */
export function usePix() {
  const { query: { id = '', back } = {}, ...router } = useRouter<'pix'>();
  const { showSnackbar } = useSnackBar();
  const [codeCopied, setCodeCopied] = useState(false);
  const { data, loading: isLoading, refetch } = useOrderDetailsQuery({ variables: { orderId: id } });
  const order = data?.order;
  useSeenOrder(order?.id);

  /** Whether the customer is still here. If not, a late answer must not open another screen. */
  const isHere = () => router.navigation.isFocused();

  function goToOrderDetail() {
    if (back) return router.back();
    router.push('/order_details', { query: { next: '/home', id } });
    router.removeFromHistory('pix');
  }
  useGoBack(goToOrderDetail);

  async function reloadOrder() {
    const answer = await refetch();
    if (!answer.data?.order) throw new Error('The order is missing');
    return answer.data.order;
  }

  function showOutcome(status: OrderStatus | null) {
    const hasFailed = status !== null && failures.includes(status);
    if (!hasFailed) showSnackbar(say('payment_success'), 'success');
    Animation.show(hasFailed ? 'error' : 'success', { callback: () => isHere() && goToOrderDetail() });
  }

  const [onPaid, loading] = useOneAtATime(async () => {
    try {
      let { pendingPayment, orderStatus } = await reloadOrder();
      if (pendingPayment) {
        await new Promise((resolve) => setTimeout(resolve, paymentDelay));
        if (isHere()) ({ pendingPayment, orderStatus } = await reloadOrder());
      }
      if (!isHere()) return;
      if (pendingPayment) showSnackbar(say('payment_due'), 'warning');
      else showOutcome(orderStatus);
    } catch (reason) {
      if (isHere()) showSnackbar(errorMessage(reason), 'danger');
    }
  });

  async function onCopyCode() {
    const code = order?.onlinePayment?.copyAndPasteLink;
    if (code && (await copyToClipboard(code))) {
      setCodeCopied(true);
      showSnackbar(say('copy_success'), 'success');
    } else {
      showSnackbar(say('copy_error'), 'danger');
    }
  }

  return {
    state: { loading, codeCopied },
    order,
    hasFailed: !isLoading && !order,
    onTryAgain: () => void refetch().catch(() => {}), // the screen shows that the order is missing
    onCopyCode,
    onPaid,
  };
}
