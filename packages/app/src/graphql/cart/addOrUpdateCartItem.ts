import { graphql, mutationHook } from '../graphql';

export const ADD_OR_UPDATE_CART_ITEM_MUTATION = graphql(`
  mutation AddOrUpdateCartItem($data: AddOrUpdateCartItemInput!) {
    addOrUpdateCartItem(data: $data) {
      __typename
      cartItem {
        __typename
        id
        quantity
        price
        discount
        acceptSimilar
        remarks
        variant {
          id
          percentage
          name
          default
        }
        product {
          id
          name
          slug
          image
          price
          priceWithDiscount
          discount
          quantityDescription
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
      }
    }
  }
`);

export const useAddOrUpdateCartItemMutation = mutationHook(ADD_OR_UPDATE_CART_ITEM_MUTATION);
