/*
 * Updates the consumer and returns the shared fields, so the answer can replace what a caller held
 * before.
 */
import { graphql, mutationHook } from '../graphql';
import { CONSUMER_FRAGMENT } from './consumerFragment';

/**
 * The second selection of addresses merges with the fragment's and adds the name of the state to
 * each address.
 */
export const UPDATE_CONSUMER_MUTATION = graphql(
  `
    mutation UpdateConsumer(
      $data: UpdateConsumerInput!
      $loyaltyTerms: LoyaltyTermsInput
      $ecommerceTerms: EcommerceTermsInput
    ) {
      updateConsumer(data: $data, loyaltyTerms: $loyaltyTerms, ecommerceTerms: $ecommerceTerms) {
        ...ConsumerFragment
        addresses {
          city {
            state {
              name
            }
          }
        }
      }
    }
  `,
  [CONSUMER_FRAGMENT],
);

export const useUpdateConsumerMutation = mutationHook(UPDATE_CONSUMER_MUTATION);
