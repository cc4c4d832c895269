/*
 * Keeps the customer's choice of freight, hours and receiver and saves it as the cart's delivery
 * or pickup schedule. Freight and hours are stored as keys and looked up in the loaded schedules
 * on each render, so a reload can't leave an outdated object selected. Saving goes through
 * useSaveChoice and then leads to the payment step; a refusal by the server loads the hours again.
 * The provider also passes the resulting delivery price and scheduling fee down to
 * CheckoutProvider, from which the totals are read.
 */
import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { errorMessage } from '~/client/errorMessage';
import { graphQLErrors } from '~/client/graphQLErrors';
import { useRedirectToLogin } from '~/components/account/LoginGuards/useRedirectToLogin';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useCart } from '~/contexts/cart/CartProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { usePurchaseNote } from '~/contexts/session/usePurchaseNote';
import { useRemoveCartInvalidItemsMutation } from '~/graphql/cart/removeCartInvalidItems';
import { useSaveCartDeliveryScheduleMutation } from '~/graphql/checkout/saveCartDeliverySchedule';
import { useSaveCartPickupScheduleMutation } from '~/graphql/checkout/saveCartPickUpSchedule';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { useOnFocus } from '~/navigation/useOnFocus';
import { channel } from '~/platform/channel';
import { AppError } from '~/utils/AppError';
import { AppEvents, Emitter } from '~/utils/emitter';
import { CheckoutProvider } from '../CheckoutProvider';
import { useSaveChoice } from '../useSaveChoice';
import { findRange, offersHours, type TimeRange } from './schedules';
import { useSchedules } from './useSchedules';

/** The storefront accepts orders without a receiver's name. */
const needsReceiver = channel === 'app';

function useScheduleDateValue() {
  const { cartData } = useCart();
  const save = useSaveChoice();
  const { consumerData, favoriteStore, addressData } = useConsumer();
  const { schedules, isDelivery, pickupOnlyProducts, isLoading, tryAgain, reload } = useSchedules();
  const [saveDelivery] = useSaveCartDeliveryScheduleMutation();
  const [savePickUp] = useSaveCartPickupScheduleMutation();
  const [removeInvalidItems] = useRemoveCartInvalidItemsMutation();
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const navigation = useNavigation();
  const { navigate, navigateHome } = useNavigator();

  const [freight, setFreight] = usePurchaseNote('freight');
  // another store or delivery type may not offer the chosen freight: then the first one is selected
  const freightIndex = Math.max(
    0,
    schedules.findIndex(({ key }) => key === freight),
  );
  const [slot, setSlot] = usePurchaseNote('slot');
  /** The fee of the hours that were chosen last. It stays in the total until the customer has chosen others. */
  const [lastFee, setLastFee] = useState(0);
  const [typedName, setReceiverName] = usePurchaseNote('receiver');
  // Holds the very list that was removed, not a flag, so that a different list of products counts
  // as invalid again.
  const [removed, setRemoved] = useState<readonly unknown[]>();
  useRedirectToLogin();

  const value = cartData?.cartTotalValue;
  useOnFocus(() => {
    // An undefined value means that the cart isn't known yet and must not send the customer away;
    // a total of 0 does.
    if (value !== undefined && value <= 0) navigateHome();
  }, [value]);

  // Undefined while there are no schedules, since freightIndex is then 0 and the list is empty.
  // The code below has to allow for that.
  const schedule = schedules.at(freightIndex);
  const scheduleTimeSelected = findRange(schedule, slot);
  // A typed name wins even if it is empty, because ?? passes over only null and undefined. An
  // empty name in the cart, however, falls through to the customer's own name because of ||.
  const receiverName = typedName ?? (cartData?.receiverName || consumerData?.name || '');
  const storeId = favoriteStore?.id ?? '';
  // The comparison is by identity. After a removal the list still held here is ignored until
  // another one arrives.
  const invalidItems =
    schedule?.pickupOnlyProductsAllowed || removed === pickupOnlyProducts ? [] : pickupOnlyProducts;

  const [onRemoveCartInvalidItems, isRemoving] = useOneAtATime(async () => {
    try {
      await save(async (context) => {
        const { data } = await removeInvalidItems({ variables: { storeId }, context });
        return data?.removeCartInvalidItems?.message;
      });
      // Set only after the save has succeeded; on failure the products stay listed and continue to
      // block canAdvance.
      setRemoved(pickupOnlyProducts);
      // Tells listeners that each removed product now has quantity 0.
      for (const { product } of pickupOnlyProducts)
        Emitter.emit(AppEvents.onProductChange, { id: product?.id, quantity: 0 });
    } catch (error) {
      showSnackbar(errorMessage(error), 'danger');
    }
  });

  const [onSaveCartDeliverySchedule, isSaving] = useOneAtATime(async () => {
    if (!schedule || !scheduleTimeSelected) return;
    hideSnackbar();
    const choice = { storeId, timeRangeId: scheduleTimeSelected.id, receiverName };
    try {
      await save(async (context) => {
        // Pickup needs only the store, the hours and the name. Delivery also sends the schedule's
        // id and the address.
        if (!isDelivery)
          return (await savePickUp({ variables: choice, context })).data?.saveCartPickUpSchedule?.message;
        const variables = {
          ...choice,
          deliveryScheduleItemId: schedule.id,
          addressId: addressData?.id ?? '',
        };
        return (await saveDelivery({ variables, context })).data?.saveCartDeliverySchedule?.message;
      });
      // a customer who has gone back meanwhile stays there
      if (navigation.isFocused()) navigate('checkout_payment_method');
    } catch (error) {
      showSnackbar(errorMessage(error), 'warning');
      // somebody else may have taken the last place in these hours
      if (error instanceof AppError || graphQLErrors(error).length) reload();
    }
  });

  // To advance, the customer needs chosen hours, no invalid items and, in the app channel, a
  // receiver's name.
  return {
    isDelivery,
    schedules,
    freightIndex,
    schedule,
    scheduleTimeSelected,
    schedulingFee: scheduleTimeSelected?.fee ?? lastFee,
    receiverName,
    isLoading: isLoading || isRemoving,
    tryAgain,
    /** Products in the cart that the chosen freight doesn't take. */
    invalidItems,
    /** Whether hours are offered and the customer hasn't chosen any. */
    lacksHours: !scheduleTimeSelected && offersHours(schedule),
    canAdvance:
      Boolean(scheduleTimeSelected && (receiverName || !needsReceiver)) && invalidItems.length === 0,
    /** Whether the other freight takes the invalid items. */
    showButtonChangeDeliveryType: Boolean(schedules[freightIndex === 0 ? 1 : 0]?.pickupOnlyProductsAllowed),

    setReceiverName,
    setScheduleTime(range: TimeRange) {
      // The key is kept rather than the range, so the hours are found again in whatever schedules
      // are loaded later.
      setSlot(range.key);
      // With a chosen fee of 5, clearing the slot leaves schedulingFee at 5 through lastFee.
      // Choosing free hours next gives 0, as ?? accepts a fee of 0.
      setLastFee(range.fee);
    },
    onChangeDeliveryIndex(index: number) {
      setFreight(schedules[index].key);
      // Hours belong to a freight, so choosing another one starts without any.
      setSlot(undefined);
    },
    /** Switches to the other freight, and keeps the chosen hours if it offers them. */
    onChangeDeliveryType() {
      // Index 0 leads to 1 and any other index to 0. The freight there must exist, which
      // showButtonChangeDeliveryType implies when it is true, as it looks at the same index.
      const other = freightIndex === 0 ? 1 : 0;
      setFreight(schedules[other].key);
      // Looked up with the slot from before the switch; if the other freight lacks those hours,
      // the slot is cleared.
      setSlot(findRange(schedules[other], slot)?.key);
    },
    onRemoveCartInvalidItems,
    isSaving,
    onSaveCartDeliverySchedule,
  };
}

const ScheduleDateContext = createContext({} as ReturnType<typeof useScheduleDateValue>);

/** Empty outside the schedule step. */
export const useScheduleDate = () => useContext(ScheduleDateContext);

export function ScheduleDateProvider({ children }: PropsWithChildren) {
  // Computed here rather than inside the JSX because CheckoutProvider needs its price and fee as
  // well.
  const value = useScheduleDateValue();
  return (
    <ScheduleDateContext value={value}>
      <CheckoutProvider shippingCost={value.schedule?.deliveryPrice ?? 0} schedulingFee={value.schedulingFee}>
        {children}
      </CheckoutProvider>
    </ScheduleDateContext>
  );
}
