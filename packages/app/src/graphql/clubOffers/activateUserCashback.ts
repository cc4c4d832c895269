/*
 * Activates the user's cashback; with no variables, the user has to be known from the request
 * itself.
 */
import { graphql, mutationHook } from '../graphql';

export const ACTIVATE_USER_CASHBACK_MUTATION = graphql(`
  mutation ActivateUserCashback {
    activateUserCashback {
      activated_amount
      inactivated_amount
    }
  }
`);

export const useActivateUserCashbackMutation = mutationHook(ACTIVATE_USER_CASHBACK_MUTATION);
