/*
 * Reads the push messages between two dates, which are passed as strings. The outer pushMessages
 * is an object that holds the array of the same name.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const PUSH_MESSAGES_QUERY = graphql(`
  query PushMessages($initialDate: String!, $finalDate: String!) {
    pushMessages(initialDate: $initialDate, finalDate: $finalDate) {
      __typename
      pushMessages {
        id
        title
        body
        read
        createdAt
        action {
          __typename
          ... on ActionViewOrder {
            orderId
          }
        }
      }
    }
  }
`);

/**
 * Indexes pushMessages twice: first the wrapper, then its array. Check action's __typename before
 * reading orderId, which is selected for ActionViewOrder alone.
 */
export type PushMessage = NonNullable<
  ResultOf<typeof PUSH_MESSAGES_QUERY>['pushMessages']
>['pushMessages'][number];

export const usePushMessagesQuery = queryHook(PUSH_MESSAGES_QUERY);
export const usePushMessagesLazyQuery = lazyQueryHook(PUSH_MESSAGES_QUERY);
