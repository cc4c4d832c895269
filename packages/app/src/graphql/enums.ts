// The enumerations of the gateway's schema. Each is an object, such as { HOME: 'HOME' }, and the type of its values.
const members = <const Value extends string>(...values: Value[]) =>
  Object.fromEntries(values.map((value) => [value, value])) as { readonly [Name in Value]: Name };

/**
 * The list must match the schema exactly, since documents.test.ts compares the whole object.
 */
export const AddressType = members('HOME', 'OTHER', 'WORK');
/**
 * Types and values have separate namespaces, so both can share a name. As keys equal values, keyof
 * gives 'HOME' | 'OTHER' | 'WORK', and a plain 'HOME' is accepted too.
 */
export type AddressType = keyof typeof AddressType;

/**
 * Includes the three members of WebComponent and adds BANNERS and PRODUCT_CARD.
 */
export const AppComponent = members(
  'BANNERS',
  'DEPARTMENTS_CAROUSEL',
  'HEADER',
  'LOGO_BACKGROUND',
  'PRODUCT_CARD',
);
export type AppComponent = keyof typeof AppComponent;

export const BannerDevice = members('ALL', 'DESKTOP', 'MOBILE');
export type BannerDevice = keyof typeof BannerDevice;

export const BannerType = members('HOME', 'HOME_BODY', 'HOME_HEADER', 'HOME_MAIN');
export type BannerType = keyof typeof BannerType;

/**
 * Has a third outcome besides valid and invalid, so code must not treat everything other than
 * VALID as INVALID.
 */
export const CardValidationType = members('INVALID', 'VALID', 'VALIDATION_UNAVAILABLE');
export type CardValidationType = keyof typeof CardValidationType;

/**
 * Spelled PICK_UP with an underscore, though some exported cart accessors say Pickup.
 */
export const CartDeliveryType = members('DELIVERY', 'PICK_UP');
export type CartDeliveryType = keyof typeof CartDeliveryType;

/**
 * Has the same members as OnlinePaymentGateway, so TypeScript lets values of either type stand for
 * the other.
 */
export const CartOnlinePaymentMethod = members('CREDIT_CARD', 'DEBIT_CARD', 'PAGSEGURO', 'PICPAY', 'PIX');
export type CartOnlinePaymentMethod = keyof typeof CartOnlinePaymentMethod;

export const CartPaymentType = members('ONLINE', 'UPON_DELIVERY');
export type CartPaymentType = keyof typeof CartPaymentType;

/**
 * NOTIFICATION, FLYER_NOTIFICATION and SALES_NOTIFICATION are separate values, so a check for the
 * first doesn't cover the others.
 */
export const ClickTargetType = members(
  'EXTERNAL_BANNER',
  'FLYER_NOTIFICATION',
  'INTERNAL_BANNER',
  'LIST_SHARING',
  'NOTIFICATION',
  'SALES_NOTIFICATION',
);
export type ClickTargetType = keyof typeof ClickTargetType;

export const CompositionColor = members('MINIMAL', 'PRIMARY', 'SECONDARY');
export type CompositionColor = keyof typeof CompositionColor;

/**
 * The same members as AddressType; the two are interchangeable to the compiler but must each
 * follow their own schema type.
 */
export const ConsumerAddressType = members('HOME', 'OTHER', 'WORK');
export type ConsumerAddressType = keyof typeof ConsumerAddressType;

export const Country = members('ARGENTINA', 'BRASIL', 'URUGUAY');
export type Country = keyof typeof Country;

/**
 * The type of the required variable in both mutations that fetch custom URLs.
 */
export const CustomUrlType = members('CARRINHO_CERTO', 'TALVERO', 'VIP_COMMERCE');
export type CustomUrlType = keyof typeof CustomUrlType;

/**
 * Listed alphabetically, not by length: DAY comes before HOUR, so positions can't be used to
 * compare durations.
 */
export const DurationScale = members('DAY', 'HOUR', 'MONTH', 'YEAR');
export type DurationScale = keyof typeof DurationScale;

export const EcommercePersonType = members('LEGAL', 'NATURAL');
export type EcommercePersonType = keyof typeof EcommercePersonType;

export const EcommerceSource = members('APP', 'QXZ', 'ECOMMERCE', 'VENDROPROMO');
export type EcommerceSource = keyof typeof EcommerceSource;

export const EcommerceUserGender = members('F', 'M', 'U');
export type EcommerceUserGender = keyof typeof EcommerceUserGender;

/**
 * Written in mixed case, unlike most others here; the value sent is exactly 'None', not 'NONE'.
 */
export const ErrorsTypes = members('None', 'Partial', 'Total');
export type ErrorsTypes = keyof typeof ErrorsTypes;

/**
 * Adds BROWSER to the members of MenuButtonType, so a home button's type doesn't fit where a menu
 * button's is expected.
 */
export const HomeButtonType = members('BROWSER', 'EXTERNAL', 'INTERNAL', 'NONE');
export type HomeButtonType = keyof typeof HomeButtonType;

/**
 * Lower case must be kept, because key and value are the same string.
 */
export const LogisticType = members('geo', 'region', 'zip_code');
export type LogisticType = keyof typeof LogisticType;

export const MediaType = members('IMAGE', 'VIDEO');
export type MediaType = keyof typeof MediaType;

/**
 * Lacks the NONE of MenuButtonType, so a value of that type has to be narrowed before it is used
 * as an icon type.
 */
export const MenuButtonIconType = members('EXTERNAL', 'INTERNAL');
export type MenuButtonIconType = keyof typeof MenuButtonIconType;

export const MenuButtonType = members('EXTERNAL', 'INTERNAL', 'NONE');
export type MenuButtonType = keyof typeof MenuButtonType;

/**
 * A subset of CustomUrlType: its values can be passed to the custom URL mutations, but not the
 * other way round.
 */
export const MenuCustomUrlType = members('CARRINHO_CERTO', 'VIP_COMMERCE');
export type MenuCustomUrlType = keyof typeof MenuCustomUrlType;

/**
 * ANDROID and android are different members, as are IOS and ios, so a comparison with one spelling
 * misses the other.
 */
export const OS = members('ANDROID', 'IOS', 'OTHERS', 'WINDOWS_PHONE', 'android', 'ios');
export type OS = keyof typeof OS;

export const OnlinePaymentGateway = members('CREDIT_CARD', 'DEBIT_CARD', 'PAGSEGURO', 'PICPAY', 'PIX');
export type OnlinePaymentGateway = keyof typeof OnlinePaymentGateway;

/**
 * Alphabetical, not the order in which an order progresses; CANCELED stands before DELIVERED, so
 * positions say nothing about progress.
 */
export const OrderStatus = members(
  'AWAITING_PAYMENT',
  'AWAITING_SEPARATION',
  'CANCELED',
  'DELIVERED',
  'DENIED',
  'IN_SEPARATION',
  'OUT_FOR_DELIVERY',
  'PACKED',
  'REFUNDED',
  'UNDER_ANALYSIS',
);
export type OrderStatus = keyof typeof OrderStatus;

/**
 * A purchase and its cancellation are separate events, and so are a voucher's purchase,
 * cancellation and expiry.
 */
export const PointsHistoryEventType = members(
  'POINTS_BLOCKED',
  'POINTS_CAMPAIGN',
  'POINTS_EXPIRED',
  'POINTS_READJUSTED',
  'PURCHASE',
  'PURCHASE_CANCELED',
  'VOUCHER_CANCELED',
  'VOUCHER_EXPIRED',
  'VOUCHER_PURCHASED',
);
export type PointsHistoryEventType = keyof typeof PointsHistoryEventType;

/**
 * Shares no member with SaleExpirationType, whose similar value is SALE_EXPIRES_IN_5_DAYS.
 */
export const ProductExpirationType = members('EXPIRED', 'EXPIRES_IN_5_DAYS', 'NON_EXPIRED');
export type ProductExpirationType = keyof typeof ProductExpirationType;

/**
 * Not interchangeable with SortingOptions: this has ALPHABETICAL_ASC and LOWER_PRICE, that has
 * ALPHABETICALLY_ASC and SMALLER_PRICE. Only RELEVANCE is in both.
 */
export const ProductSortByType = members(
  'ALPHABETICAL_ASC',
  'ALPHABETICAL_DESC',
  'HIGHER_PRICE',
  'LOWER_PRICE',
  'RELEVANCE',
);
export type ProductSortByType = keyof typeof ProductSortByType;

export const ProductType = members('UNIT', 'WEIGHT');
export type ProductType = keyof typeof ProductType;

export const Providers = members('GoogleMapsProvider', 'HereMapsProvider');
export type Providers = keyof typeof Providers;

export const RaffleAccelerationOperation = members('ADD', 'MULTIPLY');
export type RaffleAccelerationOperation = keyof typeof RaffleAccelerationOperation;

/**
 * Shares PROCESSING_WINNERS with RaffleStatus, but the remaining members differ, so the two can't
 * be mixed.
 */
export const RafflePrizeStatus = members('AWAITING_RAFFLE_DATE', 'GIVEN', 'PROCESSING_WINNERS');
export type RafflePrizeStatus = keyof typeof RafflePrizeStatus;

export const RaffleStatus = members('FINISHED', 'ONGOING', 'PROCESSING_WINNERS', 'SCHEDULED');
export type RaffleStatus = keyof typeof RaffleStatus;

/**
 * The longer names extend BY_COUPON_TOTAL_VALUE, so compare whole values, not prefixes.
 */
export const RaffleType = members(
  'BY_COUPON_TOTAL_VALUE',
  'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT',
  'BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT',
  'BY_SELECTED_ITEMS_QUANTITY',
  'BY_SELECTED_ITEMS_VALUE',
);
export type RaffleType = keyof typeof RaffleType;

export const SaleExpirationType = members('ON_SALE', 'OUT_OF_SALE', 'SALE_EXPIRES_IN_5_DAYS');
export type SaleExpirationType = keyof typeof SaleExpirationType;

export const SalesFilter = members('ACTIVATABLE', 'ACTIVATED', 'ADDITIONAL_POINTS_RATE', 'CASHBACK');
export type SalesFilter = keyof typeof SalesFilter;

/**
 * Lower-case values, so they don't match the upper-case SalesFilter: cashback is split in two
 * here, but is one CASHBACK there.
 */
export const SalesType = members(
  'cashback_absolute',
  'cashback_percentage',
  'combo',
  'cross_sell',
  'general',
  'percentage',
  'personalized',
  'points',
  'progressive',
  'takepay',
  'unrestricted',
);
export type SalesType = keyof typeof SalesType;

export const SortingOptions = members(
  'ALPHABETICALLY_ASC',
  'ALPHABETICALLY_DESC',
  'BIGGER_DISCOUNT',
  'RELEVANCE',
  'SMALLER_PRICE',
);
export type SortingOptions = keyof typeof SortingOptions;

/**
 * The same members as UnitType, so the compiler won't notice if one is used for the other.
 */
export const StoreType = members('CLUB', 'ECOMMERCE', 'PHYGITAL');
export type StoreType = keyof typeof StoreType;

export const TrackedActivity = members('ACTIVE', 'BACKGROUND', 'INACTIVE');
export type TrackedActivity = keyof typeof TrackedActivity;

export const TypeMessage = members('CONTACT_US', 'WORK_WITH_US');
export type TypeMessage = keyof typeof TypeMessage;

export const UnitType = members('CLUB', 'ECOMMERCE', 'PHYGITAL');
export type UnitType = keyof typeof UnitType;

/**
 * Has two kinds of pending update, forced and recommended, so a check for anything but ok covers
 * both.
 */
export const UpdateStatus = members('forced', 'ok', 'recommended');
export type UpdateStatus = keyof typeof UpdateStatus;

/**
 * A subset of AppComponent, so its values fit there, while BANNERS and PRODUCT_CARD don't fit
 * here.
 */
export const WebComponent = members('DEPARTMENTS_CAROUSEL', 'HEADER', 'LOGO_BACKGROUND');
export type WebComponent = keyof typeof WebComponent;
