import { client } from '~/client/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { makeVarPersisted } from '~/client/variables';
import { SAVE_CART_REMARKS_MUTATION } from '~/graphql/checkout/saveCartRemarks';
import type { Cart } from '~/rules/product';
import { AppError } from '~/utils/AppError';
import { isText } from '~/utils/readJson';
import type { SentOrder } from './sentOrders';

/** The customer whose remark may still be in the cart, because an attempt to order has sent it. */
export const remarkSentBy = makeVarPersisted<string | null>('remarkSentBy', null, isText);

/**
 * Saves the customer's remark in the cart that is about to be ordered. An empty one is only sent in place of another,
 * which an earlier attempt or another device has left there: a store may refuse it.
 */
export async function saveRemark(
  { customer, store }: SentOrder,
  remarks: string,
  cart: Cart | undefined,
  until: number,
) {
  const sender = remarkSentBy();
  if (!remarks && !cart?.remarks && sender !== customer) return;
  if (remarks) remarkSentBy(customer); // before the answer, which may get lost
  try {
    await client.mutate({
      mutation: SAVE_CART_REMARKS_MUTATION,
      variables: { storeId: store.id, remarks },
      fetchPolicy: 'no-cache',
      context: { until },
    });
    if (!remarks) remarkSentBy(null);
  } catch (error) {
    const [refusal] = graphQLErrors(error);
    if (!refusal) throw error;
    remarkSentBy(sender);
    throw new AppError(refusal.message, { cause: error });
  }
}
