import { useRef, useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { sortChanges, type ChangedItems } from '~/components/cart/ProductChangesSheet/sortChanges';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { checkCart, useCartOperations } from '~/contexts/cart/CartProvider';
import { useAddOrderItemsToCartMutation } from '~/graphql/orders/addOrderItemsToCart';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';

const nothing = sortChanges([]);

/** Puts all that an order held into the cart again, after a question, and tells what has changed since. */
export function useReorder(orderId = '') {
  const { push, navigation } = useRouter();
  const { showSnackbar } = useSnackBar();
  const { fillCart } = useCartOperations();
  const [addOrderItems] = useAddOrderItemsToCartMutation();
  const [step, setStep] = useState<'asking' | 'reporting'>();
  const [changedItems, setChangedItems] = useState<ChangedItems>(nothing);
  const [rebuyLoading, setLoading] = useState(false);
  const isRunning = useRef(false);

  /** A sheet tells late that it has closed, and a second press comes before it has: the cart opens once. */
  function openCart() {
    setStep(undefined);
    if (navigation.isFocused()) push('/cart');
  }

  function finish() {
    const text = translate('screen.order_history.reorder.confirm_description_snackbar', { id: orderId });
    showSnackbar(text, 'success');
    openCart();
  }

  async function rebuy() {
    // the question can be pressed until its sheet has gone
    if (isRunning.current || step !== 'asking') return;
    isRunning.current = true;
    setLoading(true);
    try {
      const answer = await fillCart((context) => addOrderItems({ variables: { id: orderId }, context }));
      const changes = answer?.data?.addOrderItemsToCart?.changedReBuyItems ?? [];
      if (!answer) {
        showSnackbar(translate(checkCart), 'warning');
        openCart();
      } else if (changes.length) {
        setChangedItems(sortChanges(changes));
        setStep('reporting');
      } else finish();
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
    isRunning.current = false;
    setLoading(false);
  }

  return {
    step,
    changedItems,
    rebuyLoading,
    onAsk: () => setStep('asking'),
    onDecline: () => setStep(undefined),
    onConfirm: () => void rebuy(),
    onContinue: finish,
    /** The items are in the cart already. */
    onCloseReport: openCart,
  };
}

export type Reorder = ReturnType<typeof useReorder>;
