import type { ResultOf } from 'gql.tada';
import { graphql, lazyQueryHook, queryHook, queryRunner } from '../graphql';

export const ECOMMERCE_PRODUCT_CAROUSELS_QUERY = graphql(`
  query EcommerceProductCarousels($storeId: String!) {
    store(id: $storeId) {
      id
      carousels {
        name
        products {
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
          expiration
          expirationDate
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
        imageUrl
        aggregatePrice
        comboItems {
          id
          comboItemId
          code
          price
          wholesale {
            price
            minimunQuantity
          }
          priceWithDiscount
          saleExpirationDate
          weighable
          saleExpiration
          limitSaleCart
          discount
          expirationDate
          expiration
          name
          slug
          unitOfMeasurement {
            name
            abbreviation
          }
          modelId
          storeId
          departmentId
          departmentSlug
          department
          brand
          description
          quantityDescription
          image
          nutritionFacts
          takeAwayOnly
          medicalPackageInsert
          medicalPrescription
          activeIngredient
          initialWeight
          incrementalWeight
          stock
          variants {
            id
            name
            percentage
            default
          }
          clubSale {
            minimunQuantity
            maximunQuantity
            discount
            price
            priceWithDiscount
            endDate
          }
          priorityQuantity
          priorityVariant {
            id
            name
            percentage
            default
          }
        }
        action {
          __typename
          ... on ActionViewDepartment {
            departmentId
            slug
            brandIds
            search
            sortBy
            minimumPrice
            maximumPrice
          }
          ... on ActionExternalLink {
            to
          }
          ... on ActionInternalPage {
            to
          }
          ... on ActionViewProduct {
            productId
            slug
          }
          ... on ActionSearch {
            brandIds
            search
            sortBy
            minimumPrice
            maximumPrice
          }
          ... on ActionViewCombo {
            comboId
            slug
          }
        }
      }
    }
  }
`);

export const useEcommerceProductCarouselsQuery = queryHook(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);
export const useEcommerceProductCarouselsLazyQuery = lazyQueryHook(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);
export const ssrEcommerceProductCarouselsQuery = queryRunner(ECOMMERCE_PRODUCT_CAROUSELS_QUERY);

type StoreOfCarousels = NonNullable<ResultOf<typeof ECOMMERCE_PRODUCT_CAROUSELS_QUERY>['store']>;
export type StoreCarousel = NonNullable<StoreOfCarousels['carousels']>[number];
