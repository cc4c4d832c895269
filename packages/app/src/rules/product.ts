import type { ResultOf } from 'gql.tada';
import type { CART_QUERY } from '~/graphql/cart/cart';
import type { SAVE_CART_DELIVERY_TYPE_MUTATION } from '~/graphql/cart/saveCartDeliveryType';
import type { PRODUCT_FRAGMENT } from '~/graphql/catalogue/productFragment';
import type { ProductExpirationType } from '~/graphql/enums';
import type { PricedProduct } from './unitPrice';

type ListedProduct = ResultOf<typeof PRODUCT_FRAGMENT>;

export type ProductVariant = NonNullable<NonNullable<ListedProduct['variants']>[number]>;

/** A product in lists, details, combos and the cart. Not every GraphQL document requests all fields. */
export interface CatalogueProduct
  extends
    Pick<ListedProduct, 'id' | 'name'>,
    PricedProduct,
    Partial<Omit<ListedProduct, 'id' | 'name' | keyof PricedProduct>> {
  /** The same in every store, while each store has its own `id` for the product. */
  modelId?: string | null;
  expiration?: ProductExpirationType | null;
  expirationDate?: string | null;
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
