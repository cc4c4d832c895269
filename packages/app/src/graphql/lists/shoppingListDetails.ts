import { graphql, queryHook } from '../graphql';

export const SHOPPING_LIST_DETAILS_QUERY = graphql(`
  query ShoppingListDetails(
    $shoppingListItemsId: String!
    $storeId: String!
    $page: Float!
    $pageSize: Float!
  ) {
    shoppingListItems(id: $shoppingListItemsId, storeId: $storeId, page: $page, pageSize: $pageSize) {
      items {
        checked
        modelId
        product {
          id
          name
          image
          quantityDescription
          price
          priceWithDiscount
          modelId
          slug
          discount
          initialWeight
          incrementalWeight
          description
          department
          departmentId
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
            id
            default
            name
            percentage
          }
        }
      }
      records
    }
  }
`);

export const useShoppingListDetailsQuery = queryHook(SHOPPING_LIST_DETAILS_QUERY);
