/*
 * Creates a consumer and returns tokens together with the new consumer, so no separate login
 * request is needed to obtain them.
 */
import { graphql, mutationHook } from '../graphql';
import { CONSUMER_FRAGMENT } from './consumerFragment';

/**
 * Addresses are selected here and in the fragment; GraphQL merges the two, so each address also
 * carries its state's name.
 */
export const CREATE_USER_MUTATION = graphql(
  `
    mutation CreateUser(
      $data: CreateConsumerInput!
      $loyaltyTerms: LoyaltyTermsInput
      $ecommerceTerms: EcommerceTermsInput
    ) {
      createConsumer(data: $data, loyaltyTerms: $loyaltyTerms, ecommerceTerms: $ecommerceTerms) {
        accessToken
        refreshToken {
          token
        }
        consumer {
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
    }
  `,
  [CONSUMER_FRAGMENT],
);

export const useCreateUserMutation = mutationHook(CREATE_USER_MUTATION);
