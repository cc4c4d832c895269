/*
 * Renders the sheets of the payment step together, each open only while openSheet holds its name.
 * Their buttons call the handlers from the payment context, which do the checks, the saving and
 * most of the closing. The cash and note sheets share onProceedCheckout, while the card sheets get
 * their options from the selected online method.
 */
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Input } from '~/components/kit/Input/Input';
import { Text } from '~/components/kit/Text/Text';
import { CardFormSheet } from '~/components/payment/CardFormSheet/CardFormSheet';
import { SavedCardConfirmBottomSheet } from '~/components/payment/SavedCard/SavedCardConfirmBottomSheet';
import { SavedCardDeleteBottomSheet } from '~/components/payment/SavedCard/SavedCardDeleteBottomSheet';
import { useCart } from '~/contexts/cart/CartProvider';
import { textsIn } from '~/i18n/textsIn';
import { currency } from '~/utils/currency';
import { usePaymentMethod } from '../PaymentMethodProvider';

const texts = textsIn('screen.checkout.payment_method');

/** Asks how much cash the customer will hand over. */
function ChangePaymentSheet() {
  // The handler waits for the cart's total before it accepts the amount, and isProceeding shows
  // that wait on the button. The keyboard's done key starts the same handler as the button.
  const { openSheet, onCloseSheet, changeForm, onProceedCheckout, isProceeding } = usePaymentMethod();
  // Used only to display the total. The check in cashWarning reads the cart again once it is at
  // rest, so it can compare with a newer total than the one shown here.
  const { cartData } = useCart();
  return (
    <ContentSheet
      open={openSheet === 'change'}
      onClose={() => onCloseSheet('change')}
      title={texts('change_payment_form_title')}
      description={texts('change_payment_form_description')}
    >
      <Text
        fontSize="lg"
        fontWeight="600"
        mb="t5"
        i18nProps={{ total: currency(cartData?.checkOutTotalValueWithShipping) }}
      >
        {texts('total_order')}
      </Text>
      <Input
        control={changeForm.control}
        name="value"
        label={texts('change_payment_form_label')}
        mask="CURRENCY"
        longest={15}
        testID="changePaymentInput"
        bottomSheet
        returnKeyType="done"
        onSubmitEditing={() => void onProceedCheckout()}
      />
      <Button testID="saveChange" loading={isProceeding} onPress={() => void onProceedCheckout()}>
        {texts('change_payment_form_save')}
      </Button>
    </ContentSheet>
  );
}

/** Shows the store's note on a payment method before it is saved. */
function InfoPaymentOfflineSheet() {
  // No loading state is needed here: for a method without change the handler closes the sheet
  // without waiting for anything, and the row shows the saving.
  const { openSheet, onCloseSheet, offlinePaymentMethodSelected, onProceedCheckout } = usePaymentMethod();
  return (
    <ContentSheet
      open={openSheet === 'info'}
      onClose={() => onCloseSheet('info')}
      title={texts('payment_info_title')}
      description={offlinePaymentMethodSelected?.message ?? ''}
    >
      <Button testID="proceed" onPress={() => void onProceedCheckout()}>
        {texts('payment_offline_info_button')}
      </Button>
    </ContentSheet>
  );
}

export function PaymentSheets() {
  const payment = usePaymentMethod();
  // Undefined until an online method or a saved card has been pressed, hence the fallbacks to
  // debit_card and 1 below. Both press handlers set it before they open a card sheet, so the
  // fallbacks for the type matter only while the sheets are closed.
  const { openSheet, onCloseSheet, onlinePaymentMethodSelected: method } = payment;
  return (
    <>
      <ChangePaymentSheet />
      <InfoPaymentOfflineSheet />
      <CardFormSheet
        open={openSheet === 'card'}
        type={method?.name === 'credit_card' ? 'credit_card' : 'debit_card'}
        installments={method?.installments}
        saveCardEnabled={method?.saveCardEnabled}
        onClose={() => onCloseSheet('card')}
        onConfirm={payment.onConfirmCard}
      />
      <SavedCardConfirmBottomSheet
        isOpen={openSheet === 'confirm'}
        installments={method?.installments ?? 1}
        onClose={() => onCloseSheet('confirm')}
        onConfirm={payment.onConfirmSavedCard}
      />
      <SavedCardDeleteBottomSheet
        isOpen={openSheet === 'delete'}
        deleting={payment.isDeleting}
        onClose={() => onCloseSheet('delete')}
        onConfirm={() => void payment.onConfirmSavedCardDeletion()}
      />
    </>
  );
}
