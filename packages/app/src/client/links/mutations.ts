/** Doing these twice leaves the same behind as doing them once. */
const repeatableListChanges = [
  'DeleteClubShoppingList',
  'DeleteShoppingList',
  'DeleteShoppingListItems',
  'SyncItemToShoppingLists',
  'UpdateClubShoppingList',
  'UpdateShoppingList',
  'UpdateShoppingListItems',
];

const listOperations = new Set([
  ...repeatableListChanges,
  'AddItemToClubShoppingLists',
  'AddShoppingListToCart',
  'ClubShoppingList',
  'ClubShoppingLists',
  'CreateClubShoppingList',
  'CreateShoppingList',
  'ShoppingListDetails',
  'ShoppingLists',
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

/** Questions and changes. */
export const isAboutLists = (operation = '') => listOperations.has(operation);
