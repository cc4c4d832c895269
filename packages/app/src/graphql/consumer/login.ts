import { graphql, mutationHook } from '../graphql';

export const LOGIN_MUTATION = graphql(`
  mutation Login($username: String!, $password: String!, $push: Push) {
    login(username: $username, password: $password, push: $push) {
      accessToken
      refreshToken {
        expiresIn
        token
      }
      consumer {
        id
        name
        email
        documentNo
        birthDate
        gender
        personType
        phone
        landline
        stateRegistration
        lastAcceptedTermsVersion
        lastEcommerceAcceptedTermsVersion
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
  }
`);

export const useLoginMutation = mutationHook(LOGIN_MUTATION);
