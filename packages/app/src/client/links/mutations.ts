/** Doing these twice leaves the same behind as doing them once. */
const repeatableListChanges = [
  'DeleteClubShoppingList',
  'DeleteShoppingListItems',
  'SyncItemToShoppingLists',
  'UpdateClubShoppingList',
  'UpdateShoppingListItems',
];

const listChanges = new Set([
  ...repeatableListChanges,
  'AddItemToClubShoppingLists',
  'CreateClubShoppingList',
]);

const repeatable = new Set([
  ...repeatableListChanges,
  'ActivateBenefit',
  'AddOrUpdateCartItem',
  'AddUserPushToken',
  'AppGeocode',
  'ApplyCartCoupon',
  'ChangeCartStore',
  'DeleteConsumerAddress',
  'EmptyCart',
  'FetchCustomUrl',
  'FetchCustomUrlWithCookies',
  'Login',
  'Logout',
  'MarkAllPushMessagesAsRead',
  'RemoveCartCoupon',
  'RemoveCartInvalidItems',
  'RemoveCartItem',
  'RemoveConsumerCard',
  'SaveCartDeliverySchedule',
  'SaveCartDeliveryType',
  'SaveCartOfflinePaymentMethod',
  'SaveCartOnlinePaymentMethod',
  'SaveCartPickUpSchedule',
  'SaveCartRegion',
  'SaveCartRemarks',
  'SetCartItemRemarks',
  'UpdateConsumer',
  'UpdateConsumerAddress',
]);

/** Whether a mutation may be sent again when its answer gets lost. One that isn't listed here goes out once. */
export const isRepeatable = (mutation = '') => repeatable.has(mutation);

export const changesLists = (mutation = '') => listChanges.has(mutation);
