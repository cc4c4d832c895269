import { client } from '~/client/client';
import { ADD_OR_UPDATE_CART_ITEM_MUTATION } from '~/graphql/cart/addOrUpdateCartItem';
import { PRODUCTS_LIST_QUERY } from '~/graphql/catalogue/productsList';

/** Puts the first product found into the cart of the logged-in customer, before the app loads that cart. */
export async function putInCart(search: string, quantity: number, storeId: string) {
  const { data } = await client.query({
    query: PRODUCTS_LIST_QUERY,
    variables: { page: 1, pageSize: 1, storeId, search },
  });
  const productId = data!.ecommerceProducts!.products[0].id;
  await client.mutate({
    mutation: ADD_OR_UPDATE_CART_ITEM_MUTATION,
    variables: { data: { productId, quantity, storeId } },
  });
}
