/*
 * Holds the shared state of the payment step and turns each press into a saved payment method
 * followed by navigation to the summary. A press on a row either saves at once or first opens a
 * sheet for card data, cash or a note, and the sheet's confirm handler then continues with the
 * method stored at the press. All of these paths end in one save function, which marks the pressed
 * row as loading and keeps the card details for the purchase. The lists and sheets read everything
 * through the context, so the selected method must be set before its sheet opens.
 */
import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { inTime } from '~/client/inTime';
import { useRedirectToLogin } from '~/components/account/LoginGuards/useRedirectToLogin';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import type { ConfirmedCard } from '~/components/payment/CardFormSheet/useCardForm';
import type { SavedCard } from '~/components/payment/SavedCard/SavedCardItem';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { holdCard, type PurchaseCards } from '~/contexts/session/purchaseCards';
import { useRemoveConsumerCardMutation } from '~/graphql/checkout/removeConsumerCard';
import { useSaveCartOfflinePaymentMethodMutation } from '~/graphql/checkout/saveCartOfflinePaymentMethod';
import { useSaveCartOnlinePaymentMethodMutation } from '~/graphql/checkout/saveCartOnlinePaymentMethod';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useSameOpening } from '~/components/kit/BottomSheet/useSameOpening';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { useOnFocus } from '~/navigation/useOnFocus';
import { AppError } from '~/utils/AppError';
import { useSaveChoice } from '../useSaveChoice';
import { useCashAmount } from './useCashAmount';
import { usePaymentMethods, type OfflineMethod, type OnlineMethod } from './usePaymentMethods';

const texts = textsIn('screen.checkout.payment_method');

type ViewType = 'all' | 'online' | 'offline' | 'empty';

/**
 * Two online methods and no offline ones give 'online'; two empty lists give 'empty'.
 */
function viewTypeOf(online: readonly unknown[], offline: readonly unknown[]): ViewType {
  if (online.length && offline.length) return 'all';
  if (online.length) return 'online';
  return offline.length ? 'offline' : 'empty';
}

/**
 * Taken from the parameter of useSaveChoice, so the callbacks passed to save below follow any
 * change to its signature.
 */
type Choice = Parameters<ReturnType<typeof useSaveChoice>>[0];

const isCard = ({ name }: OnlineMethod) => name === 'credit_card' || name === 'debit_card';

function usePaymentMethodValue() {
  const methods = usePaymentMethods();
  const { onlinePaymentMethods, offlinePaymentMethods } = methods;
  const saveChoice = useSaveChoice();
  const { favoriteStore } = useConsumer();
  const [saveOnline] = useSaveCartOnlinePaymentMethodMutation({ fetchPolicy: 'no-cache' });
  const [saveOffline] = useSaveCartOfflinePaymentMethodMutation({ fetchPolicy: 'no-cache' });
  const [removeCard] = useRemoveConsumerCardMutation({ fetchPolicy: 'no-cache' });
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const navigation = useNavigation();
  const { navigate } = useNavigator();
  useRedirectToLogin();

  const { openSheet, open, close } = useOpenSheet<'change' | 'info' | 'card' | 'delete' | 'confirm'>();
  const [tab, setTab] = useState(0);
  const [onlineMethod, setOnlineMethod] = useState<OnlineMethod>();
  const [offlineMethod, setOfflineMethod] = useState<OfflineMethod>();
  const [savedCard, setSavedCard] = useState<SavedCard>();
  // Cards deleted during this visit are filtered out of savedCards by id, so a card disappears
  // without loading the payment methods again.
  const [deletedIds, setDeletedIds] = useState<string[]>([]);
  // Undefined means that nothing is being saved; stateOf then leaves each row enabled.
  const [savingId, setSavingId] = useState<string>();
  const { changeForm, cashAmount, cashWarning } = useCashAmount();
  const storeId = favoriteStore?.id ?? '';
  useOnFocus(() => setTab(0));

  /** Saves the payment method in the cart, then opens the summary. `id` is that of the pressed row. */
  const [save] = useOneAtATime(async (id: string, choice: Choice, card?: Partial<PurchaseCards>) => {
    hideSnackbar(); // the message about an earlier press must not stay over the next step
    setSavingId(id);
    // Held before the request, so that the details are already in place when the summary opens.
    if (card) holdCard(card);
    try {
      await saveChoice(choice);
      // a customer who has gone back meanwhile stays there
      if (navigation.isFocused()) {
        if (!card) holdCard(); // a saved card counts until another way to pay has been saved
        navigate('checkout_summary');
      }
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
    // Reached after success and failure alike, because the catch block swallows the error. Without
    // it the pressed row would keep loading and the other rows would stay disabled.
    setSavingId(undefined);
  });

  // With a saved card the pressed row is the card's, so its id is used for the loading state,
  // while the request still sends the method's id. A newly entered card comes as cardResponse
  // without tokenizedCard, so the method's own row shows the loading.
  const payOnline = ({ id }: OnlineMethod, card?: Partial<PurchaseCards>) =>
    save(
      card?.tokenizedCard?.id ?? id,
      async (context) => {
        const { data } = await saveOnline({ variables: { storeId, paymentMethodId: id }, context });
        return data?.saveCartOnlinePaymentMethod?.message;
      },
      card,
    );

  const payOnDelivery = ({ id, acceptChange }: OfflineMethod) => {
    // Read once, before the request starts, so later edits to the field don't alter what is sent.
    // A field with "50,00" gives the digits 5000 and so 50; a method that doesn't accept change
    // sends 0.
    const changeFor = acceptChange ? cashAmount() : 0;
    return save(id, async (context) => {
      const { data } = await saveOffline({
        variables: { storeId, paymentMethodId: id, changeFor },
        context,
      });
      return data?.saveCartOfflinePaymentMethod?.message;
    });
  };

  const [onConfirmSavedCardDeletion, isDeleting] = useOneAtATime(async () => {
    const id = savedCard?.id ?? '';
    try {
      const { data } = await inTime((context) =>
        removeCard({ variables: { storeId, tokenCreditCardId: id }, context }),
      );
      const message = data?.removeConsumerCard?.message ?? '';
      // The request can succeed while its message reports a refusal, so only these two words count
      // as a deletion. An absent answer becomes an empty message and is treated as a failure too.
      if (message !== 'success' && message !== 'deleted') throw new AppError(message);
      // Built from the latest list rather than the one captured by this closure, so an earlier
      // deletion isn't lost.
      setDeletedIds((ids) => [...ids, id]);
      showSnackbar(translate(texts('success_delete_saved_card')), 'success');
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
    // Closes the sheet whatever the outcome; the snackbar tells the customer which it was.
    close('delete');
  });

  const watchChangeSheet = useSameOpening(openSheet === 'change');

  /** Continues after the sheet with the amount of cash, or with the store's note on a payment method. */
  const [onProceedCheckout, isProceeding] = useOneAtATime(async () => {
    if (!offlineMethod) return;
    if (offlineMethod.acceptChange) {
      // Must be called before the await, as it notes which opening of the sheet the press belongs
      // to. Afterwards isSame tells whether that one is still open, so that a closed sheet doesn't
      // lead to a payment.
      const isSame = watchChangeSheet();
      const warning = await cashWarning();
      if (!isSame()) return; // the customer has closed the sheet meanwhile
      // Returns with the sheet still open, so the customer can correct the amount.
      if (warning) return showSnackbar(warning, 'warning');
    }
    // Both sheets share this handler, so both are closed here by name.
    close('change');
    close('info');
    // Not awaited: isProceeding ends here, and the row's loading state covers the saving.
    void payOnDelivery(offlineMethod);
  });

  return {
    ...methods,
    savedCards: methods.savedCards.filter(({ id }) => !deletedIds.includes(id)),
    viewType: viewTypeOf(onlinePaymentMethods, offlinePaymentMethods),
    tab,
    onChangePaymentMethod: setTab,
    openSheet,
    onCloseSheet: close,
    /** While a choice is being saved, its row shows that, and no other can be pressed. */
    stateOf: (rowId: string) => ({
      loading: rowId === savingId,
      disabled: savingId !== undefined && rowId !== savingId,
    }),
    onlinePaymentMethodSelected: onlineMethod,
    offlinePaymentMethodSelected: offlineMethod,
    changeForm,
    isDeleting,

    onOnlinePaymentMethodPress(method: OnlineMethod) {
      setOnlineMethod(method);
      // Card methods are saved only after the form is confirmed; the others, such as pix, are
      // saved right away.
      if (isCard(method)) return open('card');
      void payOnline(method);
    },

    onConfirmCard(cardResponse: ConfirmedCard) {
      if (onlineMethod) void payOnline(onlineMethod, { cardResponse });
    },

    onOfflinePaymentMethodPress(method: OfflineMethod) {
      setOfflineMethod(method);
      // Checked before the message, so a method with both opens only the cash sheet.
      if (method.acceptChange) return open('change');
      if (method.message) return open('info');
      void payOnDelivery(method);
    },

    onProceedCheckout,
    isProceeding,

    onOpenSavedCardConfirmSheet(card: SavedCard) {
      // Saved cards are paid through the store's credit_card method. If the store doesn't offer
      // it, no sheet opens and the earlier selection stays.
      const method = onlinePaymentMethods.find(({ name }) => name === 'credit_card');
      if (!method) return showSnackbar(translate(texts('error_credit_card_not_found')), 'danger');
      setOnlineMethod(method);
      setSavedCard(card);
      open('confirm');
    },

    onConfirmSavedCard({ cvv, installments }: { cvv: string; installments: number }) {
      if (!savedCard || !onlineMethod) return;
      close('confirm');
      void payOnline(onlineMethod, {
        tokenizedCard: { id: savedCard.id, installments, securityCode: cvv },
      });
    },

    onOpenSavedCardDeleteSheet(card: SavedCard) {
      setSavedCard(card);
      open('delete');
    },
    onConfirmSavedCardDeletion,
  };
}

const PaymentMethodContext = createContext({} as ReturnType<typeof usePaymentMethodValue>);

/** Empty outside the payment step. */
export const usePaymentMethod = () => useContext(PaymentMethodContext);

/**
 * The hook runs once per provider, so the lists and the sheets beneath it share one selection and
 * one saving state.
 */
export const PaymentMethodProvider = ({ children }: PropsWithChildren) => (
  <PaymentMethodContext value={usePaymentMethodValue()}>{children}</PaymentMethodContext>
);
