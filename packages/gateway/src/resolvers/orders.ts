/*
 * Lets the consumer of a call read past orders and put one of them back into the cart. Single
 * orders and reorders share one lookup, which searches only that consumer's own orders, so an
 * unknown id ends in the not-found error before the cart is touched. A reorder changes the cart
 * line by line and answers with the differences, not with the cart.
 */
import { largestQuantity } from '~/rules/largestQuantity';
import { unitPrice } from '~/rules/unitPrice';
import type { Account } from '../account';
import { requireConsumer, type Resolvers } from '../call';
import type { Consumer } from '../consumer';
import { notFound } from '../errors';
import { pageOf } from '../paging';
import { cartOf, moveCart, productOf, setLine, changeOf } from '../shop/cart';
import { ordersOf } from '../shop/orderHistory';
import { showOrder, type Order } from '../shop/orders';
import { findProduct } from '../shop/products';

function requireOrder(account: Account, consumer: Consumer, id: string): Order {
  const order = ordersOf(account, consumer).find((one) => one.id === id);
  if (!order) throw notFound('Pedido não encontrado');
  return order;
}

/**
 * Adds the products of an earlier order to the cart, as far as the store still has them, and at today's prices. Returns
 * what differs from that order.
 */
function reorder(account: Account, consumer: Consumer, order: Order) {
  const cart = cartOf(account, consumer);
  // The store already chosen for the cart wins over the order's store. Products are looked up
  // there, so a reorder can draw on a different store from the one that sold the order.
  const site = cart.site ?? order.site;
  moveCart(account, cart, site);
  return order.lines.flatMap((line) => {
    const product = findProduct(account, site, line.modelId);
    // Such a line leaves the cart alone. Its change is built from the old line and the order's
    // store, as there may be no current product to show.
    if (!product || product.stock <= 0)
      return [{ __typename: 'RemovedCartItemChange', product: productOf(account, order.site, line) }];
    const held = cart.lines.find(({ modelId }) => modelId === line.modelId)?.quantity ?? 0;
    // The cap applies to the whole cart line, not just to the added part. With 3 in the cart, 4 in
    // the order and a largest quantity of 5, this gives 2, and setLine receives the total of 5.
    const quantity = Math.min(line.quantity, largestQuantity(product) - held);
    const variant = product.variants.findIndex(({ name }) => name === line.variant);
    setLine(account, cart, { product, quantity: held + quantity, variant: Math.max(variant, 0) });
    const price = unitPrice(product, line.quantity, product.variants[variant]?.percentage);
    return changeOf(product, line, { price, quantity });
  });
}

export const orderResolvers: Resolvers = {
  order({ id }: { id: string }, call) {
    const { account } = call;
    return showOrder(account, requireOrder(account, requireConsumer(call), id));
  },

  orders({ page, pageSize }: { page: number; pageSize: number }, call) {
    const { account } = call;
    const { entries, pages } = pageOf(ordersOf(account, requireConsumer(call)), page, pageSize);
    return { page, pages, results: entries.map((order) => showOrder(account, order)) };
  },

  addOrderItemsToCart({ id }: { id: string }, call) {
    const { account } = call;
    const consumer = requireConsumer(call);
    return { changedReBuyItems: reorder(account, consumer, requireOrder(account, consumer, id)) };
  },
};
