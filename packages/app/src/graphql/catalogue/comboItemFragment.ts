/*
 * Selects the same fields as ProductFragment, which applies to EcommerceProduct and not to
 * ComboItem, then adds combo, department, medical and expiry data. A field needed on both types
 * has to be added to both fragments.
 */
import { graphql } from '../graphql';

/**
 * comboItemId is requested separately from id, and priorityVariant has the same four fields as an
 * entry of variants.
 */
export const COMBO_ITEM_FRAGMENT = graphql(`
  fragment ComboItemFragment on ComboItem {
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
    comboItemId
    code
    saleExpirationDate
    weighable
    saleExpiration
    expirationDate
    expiration
    modelId
    storeId
    departmentId
    departmentSlug
    department
    brand
    description
    nutritionFacts
    takeAwayOnly
    medicalPackageInsert
    medicalPrescription
    activeIngredient
    priorityQuantity
    priorityVariant {
      id
      name
      percentage
      default
    }
  }
`);
