/*
 * Shows and changes the customer's cart. Most changes begin with cartIn, which checks that the
 * store sells online and moves the cart there. Showing the cart moves it only if nothing in it
 * would change. The resolvers write to the cart object they get from cartOf, and leave lines,
 * totals and regions to the shop modules.
 */
import { reachesMinimum } from '~/rules/cartTotals';
import { largestQuantity } from '~/rules/largestQuantity';
import { currency } from '~/utils/currency';
import { requireConsumer, type Call, type Resolvers } from '../call';
import { shopCoupons } from '../data/coupons';
import { models } from '../data/models';
import type { Site } from '../data/stores';
import { notFound, refuse } from '../errors';
import {
  cartOf,
  changesAt,
  moveCart,
  setLine,
  showCart,
  showLine,
  totalsOf,
  type Cart,
  type CartLine,
} from '../shop/cart';
import { findCombo } from '../shop/combos';
import { regionsOf, servesAddress } from '../shop/delivery';
import { requireProduct, findProduct } from '../shop/products';
import { requireSite } from '../sites';

const success = { message: 'success' };

/** The customer's cart. It may belong to another store than the requested one. */
function cartFor(call: Call, storeId: string) {
  const { account } = call;
  const consumer = requireConsumer(call);
  // The site is the requested store, while cart.site may still be another. Nothing moves here.
  return { account, consumer, site: requireSite(account, storeId), cart: cartOf(account, consumer) };
}

/** The app recognises a store that doesn't sell online by this message. */
function requireSales({ sellsOnline }: Site) {
  if (!sellsOnline) throw refuse('Request failed with status code 403');
}

/**
 * The customer's cart, for a change in a certain store. If the cart belongs to another store, it moves to this one
 * first.
 */
export function cartIn(call: Call, storeId: string) {
  const found = cartFor(call, storeId);
  // Checked before the move, so a refusal leaves the cart in its store.
  requireSales(found.site);
  if (found.cart.site !== found.site) moveCart(found.account, found.cart, found.site);
  return found;
}

function requireLine(cart: Cart, itemId: string): CartLine {
  const line = cart.lines.find(({ id }) => id === itemId);
  if (!line) throw notFound('Item não encontrado no carrinho');
  return line;
}

/**
 * Shows the cart for a store. The cart moves to that store, unless this would change its products, quantities or
 * prices: then the changes are listed, and the customer decides.
 */
function showCartFor(call: Call, storeId: string) {
  const { account, consumer, cart, site } = cartFor(call, storeId);
  requireSales(site);
  // Compares the cart with the requested store, so it has to run before the move.
  const changedCartItems = changesAt(account, cart, site);
  if (!changedCartItems.length) moveCart(account, cart, site);
  // If changes are pending, the cart is shown as it stands in its present store. The requested
  // store serves only for a cart that has none.
  return { ...showCart(account, consumer, cart, cart.site ?? site), changedCartItems };
}

function deliveryTypes(site: Site, served: boolean) {
  // Delivery comes first. A store that offers neither way gives an empty list.
  const types = [...(served ? ['DELIVERY' as const] : []), ...(site.pickUp ? ['PICK_UP' as const] : [])];
  return types.map((deliveryType) => ({ deliveryType, minPrice: site.smallestOrder[deliveryType] }));
}

interface ItemInput {
  productId: string;
  quantity: number;
  storeId: string;
  variantId?: string | null;
}

export const cartResolvers: Resolvers = {
  cart: ({ storeId }: { storeId: string }, call) => showCartFor(call, storeId),

  cartDeliveryTypes({ storeId, addressId }: { storeId: string; addressId?: string | null }, call) {
    const { site, consumer } = cartFor(call, storeId);
    const address = consumer.addresses.find(({ id }) => id === addressId);
    // With an address, the answer depends on whether the store serves it. Without one, it is
    // enough that the store delivers at all.
    return {
      deliveryTypes: deliveryTypes(site, addressId ? servesAddress(site, address) : site.delivery > 0),
    };
  },

  addOrUpdateCartItem({ data: { productId, quantity, storeId, variantId } }: { data: ItemInput }, call) {
    const { account, site, cart } = cartIn(call, storeId);
    // The product's id leads to its model, and the model to the product as this store sells it.
    // The second step may find nothing even though the product exists.
    const product = findProduct(account, site, requireProduct(account, productId).model.id);
    if (!product) throw notFound('Esta loja não vende este produto');
    if (quantity > largestQuantity(product))
      throw refuse(`Temos só ${largestQuantity(product)} deste produto`);
    // Zero or less removes the product. The request has no line id, so the line is found by its
    // model, and a product that isn't in the cart changes nothing.
    if (quantity <= 0) {
      cart.lines = cart.lines.filter(({ modelId }) => modelId !== product.modelId);
      return { cartItem: null };
    }
    // Gives -1 for a missing or unknown variant, which setLine receives as undefined. The test
    // below is for negative numbers because 0 is the first variant.
    const variant = product.variants.findIndex(({ id }) => id === variantId);
    const line = setLine(account, cart, { product, quantity, variant: variant < 0 ? undefined : variant });
    return { cartItem: showLine(account, site, line) };
  },

  removeCartItem({ data: { itemId, storeId } }: { data: { itemId: string; storeId: string } }, call) {
    const { cart } = cartIn(call, storeId);
    // An id that is no longer in the cart still succeeds, unlike in the resolvers that use
    // requireLine.
    cart.lines = cart.lines.filter(({ id }) => id !== itemId);
    return success;
  },

  setCartItemRemarks(
    { data: { itemId, remarks, storeId } }: { data: { itemId: string; remarks: string; storeId: string } },
    call,
  ) {
    // requireLine returns the line held in the cart, so this assignment changes the cart itself.
    requireLine(cartIn(call, storeId).cart, itemId).remarks = remarks;
    return success;
  },

  toggleAcceptSimilarProduct(
    { data: { itemId, storeId } }: { data: { itemId: string; storeId: string } },
    call,
  ) {
    const line = requireLine(cartIn(call, storeId).cart, itemId);
    // Each request reverses the choice, so sending it twice restores the old one.
    line.acceptSimilar = !line.acceptSimilar;
    return success;
  },

  addComboToCart({ id, storeId }: { id: string; storeId: string }, call) {
    const { account, site, cart } = cartIn(call, storeId);
    const combo = findCombo(id);
    if (!combo) throw notFound('Combo não encontrado');
    for (const { model, quantity } of combo.items) {
      const product = findProduct(account, site, model.id);
      // A product that is sold out or not sold here is left out, and the rest of the combo is
      // still added.
      if (!product?.stock) continue;
      const held = cart.lines.find(({ modelId }) => modelId === model.id)?.quantity ?? 0;
      // Adds to what the cart already holds, up to the limit: with 3 held, 2 in the combo and a
      // limit of 4, the line gets 4. Unlike addOrUpdateCartItem, this doesn't refuse larger
      // numbers.
      setLine(account, cart, { product, quantity: Math.min(held + quantity, largestQuantity(product)) });
    }
    return success;
  },

  emptyCart({ storeId }: { storeId: string }, call) {
    cartIn(call, storeId).cart.lines = [];
    return success;
  },

  changeCartStore({ storeId }: { storeId: string }, call) {
    const { account } = call;
    // Moves the cart without asking changesAt. This carries out a move for which showCartFor only
    // listed the changes.
    moveCart(account, cartOf(account, requireConsumer(call)), requireSite(account, storeId));
    return success;
  },

  removeCartInvalidItems({ storeId }: { storeId: string }, call) {
    const { cart } = cartIn(call, storeId);
    // Collects the models that can only be picked up, whose lines then leave the cart.
    const notDelivered = new Set(models.filter(({ pickUpOnly }) => pickUpOnly).map(({ id }) => id));
    cart.lines = cart.lines.filter(({ modelId }) => !notDelivered.has(modelId));
    return success;
  },

  applyCartCoupon({ storeId, coupon: typed }: { storeId: string; coupon: string }, call) {
    const { account, site, cart } = cartIn(call, storeId);
    // Spaces around the code and its case don't matter, so " abc " finds "ABC". Codes in the data
    // must be in capitals to be found.
    const coupon = shopCoupons.find(({ code }) => code === typed.trim().toUpperCase());
    if (!coupon) throw refuse('Não encontramos este cupom');
    if (coupon.expired) throw refuse('Este cupom já venceu');
    // The minimum is checked before the coupon is set, so a refusal leaves the cart's earlier
    // coupon in place.
    const { cartTotalValue } = totalsOf(account, cart, site);
    if (!reachesMinimum(cartTotalValue, coupon.minimum))
      throw refuse(`Este cupom vale em compras a partir de ${currency(coupon.minimum)}`);
    cart.coupon = coupon;
    // Calculated again, because the first totals don't know the new coupon.
    const { couponDiscountValue, freeShippingCoupon } = totalsOf(account, cart, site);
    return { couponDiscountValue, freeShipping: freeShippingCoupon };
  },

  removeCartCoupon({ storeId }: { storeId: string }, call) {
    cartIn(call, storeId).cart.coupon = null;
    return success;
  },

  saveCartDeliveryType(
    {
      storeId,
      deliveryType,
      addressId,
    }: { storeId: string; deliveryType: 'DELIVERY' | 'PICK_UP'; addressId?: string },
    call,
  ) {
    // Uses cartFor, so saving the delivery type doesn't move the cart to this store.
    const { account, site, cart } = cartFor(call, storeId);
    // A delivery slot belongs to the type and address it was chosen for. The comparison must come
    // before the two assignments below, or a new type or address would go unnoticed.
    if (cart.deliveryType !== deliveryType || cart.addressId !== addressId) cart.slot = null;
    cart.deliveryType = deliveryType;
    cart.addressId = addressId || null;
    const { cartTotalValue } = totalsOf(account, cart, site);
    // Regions matter only for delivery, and they depend on the cart's total.
    return {
      ...success,
      availableRegions: deliveryType === 'DELIVERY' ? regionsOf(site, cartTotalValue) : [],
    };
  },

  saveRegionCart({ storeId, regionId, addressId }: Record<string, string | undefined>, call) {
    const { account, site, cart } = cartIn(call, storeId ?? '');
    const { cartTotalValue } = totalsOf(account, cart, site);
    const region = regionsOf(site, cartTotalValue).find(({ id }) => id === regionId);
    // An unknown region gets the same refusal as one whose minimum isn't reached.
    if (!region?.isValid) throw refuse('Sua compra ainda não alcança o mínimo desta região');
    // Without an address in the request, the saved one stays.
    cart.addressId = addressId ?? cart.addressId;
    return success;
  },
};
