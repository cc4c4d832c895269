/*
 * Exchanges a username and password for tokens and the consumer's data in one answer.
 */
import { graphql, mutationHook } from '../graphql';
import { CONSUMER_FRAGMENT } from './consumerFragment';

/**
 * The push variable is nullable, so a login without push data is valid.
 */
export const LOGIN_MUTATION = graphql(
  `
    mutation Login($username: String!, $password: String!, $push: Push) {
      login(username: $username, password: $password, push: $push) {
        accessToken
        refreshToken {
          expiresIn
          token
        }
        consumer {
          ...ConsumerFragment
        }
      }
    }
  `,
  [CONSUMER_FRAGMENT],
);

export const useLoginMutation = mutationHook(LOGIN_MUTATION);
