/*
 * Creates an address and gets back the consumer's id with the addresses, in the fields of the list
 * query plus the state's name.
 */
import { graphql, mutationHook } from '../graphql';
import { CONSUMER_ADDRESS_FRAGMENT } from './consumerAddressFragment';

/**
 * The city selection merges with the fragment's own, so state holds both federativeUnit and name.
 */
export const CREATE_ADDRESS = graphql(
  `
    mutation CreateAddress($data: ConsumerAddressInput!) {
      createConsumerAddress(data: $data) {
        id
        addresses {
          ...ConsumerAddressFragment
          city {
            state {
              name
            }
          }
        }
      }
    }
  `,
  [CONSUMER_ADDRESS_FRAGMENT],
);

export const useAddressMutation = mutationHook(CREATE_ADDRESS);
