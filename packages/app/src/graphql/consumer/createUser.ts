import { graphql, mutationHook } from '../graphql';

export const CREATE_USER_MUTATION = graphql(`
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
  }
`);

export const useCreateUserMutation = mutationHook(CREATE_USER_MUTATION);
