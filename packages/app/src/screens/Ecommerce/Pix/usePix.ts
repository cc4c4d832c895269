import { useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { Animation } from '~/components/kit/Animation/Animation';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import type { OrderStatus } from '~/graphql/enums';
import { useSeenOrder } from '~/components/order/useSeenOrder';
import { useOrderDetailsQuery } from '~/graphql/orders/orderDetails';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useOnReturnToApp } from '~/hooks/useOnReturnToApp';
import { translate } from '~/i18n/translate';
import { openRoute } from '~/navigation/navigationActions';
import { useOnReturnToScreen } from '~/navigation/useOnReturnToScreen';
import { useRouter } from '~/navigation/useRouter';
import { copyToClipboard } from '~/platform/copyToClipboard';

/** Milliseconds that a payment may take to reach the store. */
const paymentDelay = 10_000;
const failures: OrderStatus[] = ['DENIED', 'CANCELED', 'REFUNDED'];
const outcomeOf = (status: OrderStatus | null) =>
  status !== null && failures.includes(status) ? 'error' : 'success';

const say = (name: string) => translate(`screen.pix.${name}`);

/** Loads the order, copies its code and checks its payment. */
export function usePix() {
  const { query: { id = '', back } = {}, ...router } = useRouter<'pix'>();
  const { showSnackbar } = useSnackBar();
  const [codeCopied, setCodeCopied] = useState(false);
  const {
    data,
    previousData,
    loading: isLoading,
    refetch,
  } = useOrderDetailsQuery({ variables: { orderId: id } });
  // where an answer is silent, the one before it still holds
  const lastOrder = previousData?.order;
  const order = data?.order ?? lastOrder;
  const isDue = order?.pendingPayment ?? lastOrder?.pendingPayment;
  useSeenOrder(order?.id);

  const askAgain = () => void refetch().catch(() => {}); // what the screen shows stays
  useOnReturnToScreen(askAgain);
  useOnReturnToApp(true, askAgain);

  /** Whether the customer is still here. If not, a late answer must not open another screen. */
  const isHere = () => router.navigation.isFocused();

  function openDetails() {
    const params = back ? { id } : { next: '/home', id };
    // details that are open below keep their own way back
    router.navigation.dispatch(openRoute('order_details', params, { merge: true }));
    router.removeFromHistory('pix');
  }
  const leave = () => (back ? router.back() : openDetails());
  useGoBack(leave);

  async function reloadOrder() {
    const answer = await refetch();
    if (!answer.data?.order) throw new Error('The order is missing');
    return answer.data.order;
  }

  function showOutcome(status: OrderStatus | null) {
    const outcome = outcomeOf(status);
    if (outcome === 'success') showSnackbar(say('payment_success'), 'success');
    Animation.show(outcome, { callback: () => isHere() && leave() });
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
    /** Only a clear answer ends the payment: some gateways don't say whether it is due. */
    settled: order && isDue === false ? { order, outcome: outcomeOf(order.orderStatus) } : undefined,
    hasFailed: !isLoading && !order,
    onTryAgain: askAgain,
    onOpenDetails: openDetails,
    onCopyCode,
    onPaid,
  };
}
