/*
 * Defines the consumer fields shared by Me, Login, CreateUser and UpdateConsumer, so that their
 * answers have the same shape; a field added here is fetched by them all.
 */
import { CONSUMER_ADDRESS_FRAGMENT } from '../addresses/consumerAddressFragment';
import { graphql } from '../graphql';

export const CONSUMER_FRAGMENT = graphql(
  `
    fragment ConsumerFragment on Consumer {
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
        ...ConsumerAddressFragment
      }
    }
  `,
  [CONSUMER_ADDRESS_FRAGMENT],
);
