/*
 * Reads the customer's total spend and discount together with the purchases. Each purchase has its
 * own totals and a purchase_id, which EconomizometerItems needs to fetch its products.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, queryHook } from '../graphql';

export const ECONOMIZOMETER_QUERY = graphql(`
  query Economizometer {
    economizometer {
      total_spend
      total_discount
      num_purchases
      last_update
      purchases {
        purchase_id
        total_spend
        total_discount
        date
        unit {
          name
        }
      }
    }
  }
`);

export type Economizometer = NonNullable<ResultOf<typeof ECONOMIZOMETER_QUERY>['economizometer']>;

export const useEconomizometerQuery = queryHook(ECONOMIZOMETER_QUERY);
