/*
 * Shared selection for a club offer, with the AppSale type derived from it. Changing the fields
 * changes the type and both sales queries at once.
 */
import type { ResultOf } from 'gql.tada';
import { graphql } from '../graphql';

/**
 * No aliases are used, so result keys stay in snake_case as selected.
 */
export const APP_SALE_FRAGMENT = graphql(`
  fragment AppSaleFragment on AppSale {
    id
    name
    activated
    activated_at
    additional_points_rate
    cashback_absolute
    cashback_percentage
    discount_percentage
    discounted_price
    end_date
    image_url
    maximum_per_client
    minimum_per_client
    measure_unit
    product_type
    pay
    price
    processing_units {
      packaging_unit
      proportional_amount
      proportional_unit
      quantity_packaging
      relative_price
    }
    take
    type
  }
`);

/** A club offer. */
export type AppSale = ResultOf<typeof APP_SALE_FRAGMENT>;
