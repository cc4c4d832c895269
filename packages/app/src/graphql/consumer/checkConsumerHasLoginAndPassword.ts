/*
 * Looks up by username whether a consumer exists and has a password, email and phone.
 */
import { graphql, lazyQueryHook, queryHook, queryRunner } from '../graphql';

export const CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY = graphql(`
  query CheckConsumerHasLoginAndPassword($username: String!) {
    checkConsumerHasLoginAndPassword(username: $username) {
      consumerExists
      consumerHasPassword
      consumerHasEmail
      consumerHasPhone
      hashedConsumerEmail
      hashedConsumerPhone
    }
  }
`);

/**
 * Runs as the component renders, so the username must be known by then.
 */
export const useCheckConsumerHasLoginAndPasswordQuery = queryHook(
  CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY,
);
/**
 * Waits until the returned function is called, for example after a username is typed.
 */
export const useCheckConsumerHasLoginAndPasswordLazyQuery = lazyQueryHook(
  CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY,
);
/**
 * Takes the client as its first argument instead of finding it in React's context.
 */
export const ssrCheckConsumerHasLoginAndPasswordQuery = queryRunner(
  CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY,
);
