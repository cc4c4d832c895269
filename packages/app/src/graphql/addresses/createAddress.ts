import { graphql, mutationHook } from '../graphql';

export const CREATE_ADDRESS = graphql(`
  mutation CreateAddress($data: ConsumerAddressInput!) {
    createConsumerAddress(data: $data) {
      id
      addresses {
        id
        postalCode
        street
        neighborhood
        number
        complement
        type
        city {
          id
          name
          state {
            name
            federativeUnit
          }
        }
        coordinates {
          lat
          lng
        }
        main
      }
    }
  }
`);

export const useAddressMutation = mutationHook(CREATE_ADDRESS);
