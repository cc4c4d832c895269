interface Changes {
  /** Doing these twice leaves the same behind as doing them once. */
  repeatable: string[];
  once: string[];
}

/**
 * Changes of the cart, or of the shopping lists, go out one after another: a change that had to be repeated must
 * not undo a later one.
 */
const ordered: Record<string, Changes> = {
  cart: {
    repeatable: [
      'AddOrUpdateCartItem',
      'ApplyCartCoupon',
      'ChangeCartStore',
      'EmptyCart',
      'RemoveCartCoupon',
      'RemoveCartInvalidItems',
      'RemoveCartItem',
      'SaveCartDeliverySchedule',
      'SaveCartDeliveryType',
      'SaveCartOfflinePaymentMethod',
      'SaveCartOnlinePaymentMethod',
      'SaveCartPickUpSchedule',
      'SaveCartRegion',
      'SaveCartRemarks',
      'SetCartItemRemarks',
    ],
    once: ['AddComboToCart', 'AddOrderItemsToCart', 'CreateCartOrder', 'ToggleAcceptSimilarProduct'],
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

const repeatable = new Set([
  ...Object.values(ordered).flatMap((changes) => changes.repeatable),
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
