/*
 * Base product selection shared by cart items, lists, carousels and details. A field added here
 * enlarges all of those requests, while expiry fields are left to the operations that need them.
 */
import { graphql } from '../graphql';

export const PRODUCT_FRAGMENT = graphql(`
  fragment ProductFragment on EcommerceProduct {
    id
    name
    slug
    image
    price
    priceWithDiscount
    quantityDescription
    discount
    initialWeight
    incrementalWeight
    stock
    limitSaleCart
    wholesale {
      price
      minimunQuantity
    }
    clubSale {
      minimunQuantity
      maximunQuantity
      discount
      price
      priceWithDiscount
      endDate
    }
    unitOfMeasurement {
      name
      abbreviation
    }
    variants {
      name
      percentage
      default
      id
    }
  }
`);
