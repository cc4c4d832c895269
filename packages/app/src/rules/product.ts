import type { ResultOf } from 'gql.tada';
import type { CART_QUERY } from '~/graphql/cart/cart';
import type { SAVE_CART_DELIVERY_TYPE_MUTATION } from '~/graphql/cart/saveCartDeliveryType';
import type { ProductExpirationType } from '~/graphql/enums';
import type { LimitedProduct } from './largestQuantity';
import type { PricedProduct } from './unitPrice';

export interface ProductVariant {
  id: string;
  name: string;
  /** The variant's share of the product's price; 100 is the full price. */
  percentage: number;
  default: boolean;
}

/** A product in lists, details, combos and the cart. Not every GraphQL document requests all fields. */
export interface CatalogueProduct extends PricedProduct, LimitedProduct {
  id: string;
  name: string;
  /** The same in every store, while each store has its own `id` for the product. */
  modelId?: string | null;
  slug?: string | null;
  image?: string | null;
  discount?: number | null;
  quantityDescription?: string | null;
  /** In kilograms; set for products sold by weight only. */
  initialWeight?: number | null;
  incrementalWeight?: number | null;
  expiration?: ProductExpirationType | null;
  expirationDate?: string | null;
  unitOfMeasurement?: { name: string | null; abbreviation: string | null } | null;
  variants?: (ProductVariant | null)[] | null;
  /** The first quantity and the variant that a combo suggests for the product. */
  priorityQuantity?: number | null;
  priorityVariant?: ProductVariant | null;
}

type ServerCart = NonNullable<ResultOf<typeof CART_QUERY>['cart']>;
type ServerItem = NonNullable<ServerCart['cartItems']>[number];

export interface CartItem extends Omit<ServerItem, 'product'> {
  product: CatalogueProduct;
}

export interface Cart extends Omit<ServerCart, 'cartItems'> {
  cartItems: CartItem[];
}

export type SavedDeliveryType = ResultOf<typeof SAVE_CART_DELIVERY_TYPE_MUTATION>;
