/*
 * Defines the store fields shared by the GetAllStores and Store queries, so a store has the same
 * shape from either. A field added here is also fetched for every store in the list, which makes
 * that reply larger.
 */
import type { ResultOf } from 'gql.tada';
import { graphql } from '../graphql';

export const STORE_FRAGMENT = graphql(`
  fragment StoreFragment on Store {
    id
    ecommerceId
    clubId
    clubOfferImage
    name
    active
    cnpj
    phone
    whatsapp
    slug
    logoMobile
    logo
    headOffice
    customCartObservation
    itemsObservation
    observationPaymentPickUp
    observationStepTimePickUp
    observationPaymentDelivery
    observationStepTimeDelivery
    validPhoneRequiredForOnlinePayment
    alternativeLabel
    useClearSale
    fingerprintClearsale
    externalSalesAllowed
    requireAddressOnReceipt
    notesFooter
    observationInProduct
    showProporcionalPrice
    requireConsumerDocOnReceipt
    logisticType
    coordinates {
      lat
      lng
    }
    address {
      postalCode
      street
      neighborhood
      number
      complement
      city {
        id
        name
        state {
          name
          federativeUnit
        }
      }
    }
  }
`);

/**
 * Derived from the fragment, so adding or removing a field there changes this type too.
 */
export type Store = ResultOf<typeof STORE_FRAGMENT>;
