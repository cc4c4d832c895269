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

export const usePushMessagesQuery = queryHook(PUSH_MESSAGES_QUERY);
export const usePushMessagesLazyQuery = lazyQueryHook(PUSH_MESSAGES_QUERY);
