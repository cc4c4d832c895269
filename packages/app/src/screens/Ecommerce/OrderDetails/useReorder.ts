import { useState } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { sortChanges, type ChangedItems } from '~/components/cart/ProductChangesSheet/sortChanges';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { checkCartText } from '~/contexts/cart/fillCart';
import { useCartOperations } from '~/contexts/cart/useCartOperations';
import { useAddOrderItemsToCartMutation } from '~/graphql/orders/addOrderItemsToCart';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';

const nothing = sortChanges([]);

/** Asks the customer, then puts an order's products into the cart again and reports what has changed since. */
export function useReorder(orderId = '') {
  const { push, navigation } = useRouter();
  const { showSnackbar } = useSnackBar();
  const { fillCart } = useCartOperations();
  const [addOrderItems] = useAddOrderItemsToCartMutation();
  const [step, setStep] = useState<'asking' | 'reporting'>();
  const [changedItems, setChangedItems] = useState<ChangedItems>(nothing);

  /** Opens the cart only once, even if a second press or the closing sheet calls it again. */
  function openCart() {
    setStep(undefined);
    if (navigation.isFocused()) push('/cart');
  }

  function finish() {
    const text = translate('screen.order_history.reorder.confirm_description_snackbar', { id: orderId });
    showSnackbar(text, 'success');
    openCart();
  }

  const [rebuy, rebuyLoading] = useOneAtATime(async () => {
    if (step !== 'asking') return; // the button can still be pressed while its sheet closes
    try {
      const answer = await fillCart((context) => addOrderItems({ variables: { id: orderId }, context }));
      const changes = answer?.data?.addOrderItemsToCart?.changedReBuyItems ?? [];
      if (!answer) {
        showSnackbar(translate(checkCartText), 'warning');
        openCart();
      } else if (changes.length) {
        setChangedItems(sortChanges(changes));
        setStep('reporting');
      } else finish();
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
  });

  return {
    step,
    changedItems,
    rebuyLoading,
    onAsk: () => setStep('asking'),
    onDecline: () => setStep(undefined),
    onConfirm: () => void rebuy(),
    onContinue: finish,
    /** The products are in the cart already, so it opens as well. */
    onCloseReport: openCart,
  };
}

export type Reorder = ReturnType<typeof useReorder>;
