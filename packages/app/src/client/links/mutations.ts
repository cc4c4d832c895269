interface Changes {
  /** Doing these twice leaves the same behind as doing them once. */
  repeatable: string[];
  once: string[];
}

/**
 * Changes of the whole cart, or of the shopping lists, go out one after another: a change that had to be repeated
 * must not undo a later one.
 */
const ordered: Record<string, Changes> = {
  cart: {
    repeatable: [
      'ApplyCartCoupon',
      'ChangeCartStore',
      'EmptyCart',
      'RemoveCartCoupon',
      'RemoveCartInvalidItems',
      'SaveCartDeliverySchedule',
      'SaveCartDeliveryType',
      'SaveCartOfflinePaymentMethod',
      'SaveCartOnlinePaymentMethod',
      'SaveCartPickUpSchedule',
      'SaveCartRegion',
      'SaveCartRemarks',
    ],
    once: ['AddComboToCart', 'AddOrderItemsToCart', 'CreateCartOrder'],
  },
  shoppingLists: {
    repeatable: [
      'DeleteClubShoppingList',
      'DeleteShoppingListItems',
      'SyncItemToShoppingLists',
      'UpdateClubShoppingList',
      'UpdateShoppingListItems',
    ],
    once: ['AddItemToClubShoppingLists', 'CreateClubShoppingList'],
  },
};

/** The cart itself keeps the order of these, for each line by itself: one that got stuck holds no other. */
const lineChanges = ['AddOrUpdateCartItem', 'RemoveCartItem', 'SetCartItemRemarks'];

const repeatable = new Set([
  ...Object.values(ordered).flatMap((changes) => changes.repeatable),
  ...lineChanges,
  'ActivateBenefit',
  'ActivateSale',
  'AddUserPushToken',
  'AppGeocode',
  'DeleteConsumerAddress',
  'FetchCustomUrl',
  'FetchCustomUrlWithCookies',
  'Login',
  'Logout',
  'MarkAllPushMessagesAsRead',
  'RemoveConsumerCard',
  'UpdateConsumer',
  'UpdateConsumerAddress',
]);

/** Whether a mutation may be sent again when its answer gets lost. One that isn't listed here goes out once. */
export const isRepeatable = (mutation = '') => repeatable.has(mutation);

/** What a mutation changes, if the order of such changes matters. */
export const changedThing = (mutation = '') =>
  Object.keys(ordered).find((thing) =>
    [...ordered[thing].repeatable, ...ordered[thing].once].includes(mutation),
  );
