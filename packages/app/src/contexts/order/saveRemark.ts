import { client } from '~/client/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { makeVarPersisted } from '~/client/variables';
import { SAVE_CART_REMARKS_MUTATION } from '~/graphql/checkout/saveCartRemarks';
import type { Cart } from '~/rules/product';
import { AppError } from '~/utils/AppError';
import { isListOf, isText } from '~/utils/readJson';
import type { SentOrder } from './sentOrders';

/** The customers whose remark may still be in their cart, because an attempt to order has sent it. */
export const remarkSentBy = makeVarPersisted('remarkSentBy', [], isListOf(isText));

/** After an order the customer's cart is empty, and the remark has gone with it. */
export const forgetRemark = (customer?: string) =>
  void remarkSentBy(remarkSentBy().filter((sender) => sender !== customer));

/**
 * Saves the customer's remark in the cart that is about to be ordered. An empty one is only sent in place of another,
 * which an earlier attempt or another device has left there: a store may refuse it.
 */
export async function saveRemark(
  { customer, store }: Pick<SentOrder, 'customer' | 'store'>,
  remarks: string,
  cart: Cart | undefined,
  until: number,
) {
  const wasSent = remarkSentBy().includes(customer);
  if (!remarks && !cart?.remarks && !wasSent) return;
  if (remarks && !wasSent) remarkSentBy([...remarkSentBy(), customer]); // before the answer, which may get lost
  try {
    await client.mutate({
      mutation: SAVE_CART_REMARKS_MUTATION,
      variables: { storeId: store.id, remarks },
      fetchPolicy: 'no-cache',
      context: { until },
    });
    if (!remarks) forgetRemark(customer);
  } catch (error) {
    const [refusal] = graphQLErrors(error);
    if (!refusal) throw error;
    if (!wasSent) forgetRemark(customer);
    throw new AppError(refusal.message, { cause: error });
  }
}
