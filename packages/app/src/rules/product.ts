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

/** A product as lists, details, combos and the cart know it. Not every document asks for everything. */
export interface CatalogueProduct extends PricedProduct, LimitedProduct {
  id: string;
  name: string;
  /** The same in every store, whereas `id` belongs to one. */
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
  /** A combo may begin with another quantity and another variant than the product by itself. */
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
