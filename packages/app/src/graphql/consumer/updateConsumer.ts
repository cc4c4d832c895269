import { graphql, mutationHook } from '../graphql';

export const UPDATE_CONSUMER_MUTATION = graphql(`
  mutation UpdateConsumer(
    $data: UpdateConsumerInput!
    $loyaltyTerms: LoyaltyTermsInput
    $ecommerceTerms: EcommerceTermsInput
  ) {
    updateConsumer(data: $data, loyaltyTerms: $loyaltyTerms, ecommerceTerms: $ecommerceTerms) {
      addresses {
        city {
          id
          name
          state {
            federativeUnit
            name
          }
        }
        complement
        coordinates {
          lat
          lng
        }
        id
        main
        neighborhood
        number
        postalCode
        street
        type
      }
      birthDate
      documentNo
      email
      gender
      id
      landline
      lastAcceptedTermsVersion
      lastEcommerceAcceptedTermsVersion
      name
      personType
      phone
      stateRegistration
    }
  }
`);

export const useUpdateConsumerMutation = mutationHook(UPDATE_CONSUMER_MUTATION);
