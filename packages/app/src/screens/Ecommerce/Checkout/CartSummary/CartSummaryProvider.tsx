/*
 * Gathers what the summary's cards and sheets need into one context: the cart, the invoice's
 * address and document, the remark, which sheet is open, and the order itself. The customer's
 * choices are kept as purchase notes and flow from here into the order, so what is shown and what
 * is sent come from the same values. The provider also passes the cart's shipping cost and fee to
 * the checkout around its children.
 */
import { createContext, useContext, type PropsWithChildren } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import { CART_SUMMARY_REMARK_QUERY } from '~/client/localState';
import { useCached } from '~/client/useCached';
import { useRedirectToLogin } from '~/components/account/LoginGuards/useRedirectToLogin';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { usePurchaseNote } from '~/contexts/session/usePurchaseNote';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { useNavigator } from '~/navigation/useNavigator';
import { CheckoutProvider } from '../CheckoutProvider';
import { parseSummaryInfo } from './parseSummaryInfo';
import { useDocument } from './useDocument';
import { useOrder } from './useOrder';

function useCartSummaryValue() {
  const { favoriteStore, savedAddress, consumerData } = useConsumer();
  // One value names the open sheet, so two of them can't be open together.
  const { openSheet, open, close } = useOpenSheet<'address' | 'document' | 'remark'>();
  const { onStartDocument, ...document } = useDocument(() => close('document'));
  const [invoiceAddress, keepInvoiceAddress] = usePurchaseNote('invoiceAddress');
  const [remarkBefore, keepRemark] = usePurchaseNote('remark');
  // An empty remark in the cache still wins over the note, because `??` skips just null and
  // undefined. A customer who clears the remark therefore doesn't get the earlier one back.
  const remark = useCached(CART_SUMMARY_REMARK_QUERY)?.cartSummaryRemark ?? remarkBefore ?? '';
  // The note holds an id, not the address. If that id isn't among the customer's addresses, or
  // they haven't loaded, the saved address is used.
  const address = consumerData?.addresses.find(({ id }) => id === invoiceAddress) ?? savedAddress;
  const { cart, isConfirmingOrder, onConfirmOrder } = useOrder({
    remarks: remark,
    receiptAddress: address?.id ?? null,
    receiptDocumentNo: document.documentNo,
  });
  const { back } = useNavigator();
  useRedirectToLogin();
  // a customer who left while the order is being made wouldn't learn whether it worked
  useGoBack(() => {
    if (!isConfirmingOrder) back();
  });

  return {
    cart,
    info: cart && parseSummaryInfo(cart, favoriteStore?.name),
    isConfirmingOrder,
    onConfirmOrder,
    showDocumentNo: Boolean(favoriteStore?.requireConsumerDocOnReceipt),
    showAddress: Boolean(favoriteStore?.requireAddressOnReceipt),
    address,
    onChangeAddress: ({ id }: { id: string }) => keepInvoiceAddress(id),
    ...document,
    remark,
    onSaveRemark(text: string) {
      // The cache makes the new text show at once, and the note is what `remark` falls back to
      // when the cache has none.
      cacheHelper.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: text });
      keepRemark(text);
    },
    openSheet,
    onCloseSheet: close,
    onOpenAddressSheet: () => open('address'),
    onOpenRemarkSheet: () => open('remark'),
    onOpenDocumentNoSheet() {
      // Comes before opening, so that the sheet appears with the current number in its field.
      onStartDocument();
      open('document');
    },
  };
}

const CartSummaryContext = createContext({} as ReturnType<typeof useCartSummaryValue>);

/** Empty outside the summary. */
export const useCartSummary = () => useContext(CartSummaryContext);

export function CartSummaryProvider({ children }: PropsWithChildren) {
  const value = useCartSummaryValue();
  const { cart } = value;
  // The cart has a fee for each way of receiving it, and the one for the chosen way counts. A
  // missing fee or cart gives 0 below.
  const fee = cart?.deliveryType === 'DELIVERY' ? cart.deliveryFee : cart?.pickUpFee;
  return (
    <CartSummaryContext value={value}>
      <CheckoutProvider shippingCost={cart?.shippingCost ?? 0} schedulingFee={fee ?? 0}>
        {children}
      </CheckoutProvider>
    </CartSummaryContext>
  );
}
