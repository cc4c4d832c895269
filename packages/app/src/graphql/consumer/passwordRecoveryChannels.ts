/*
 * Asks whether SMS and email are available for password recovery.
 */
import { graphql, lazyQueryHook, queryHook, queryRunner } from '../graphql';

export const PASSWORD_RECOVERY_CHANNELS_QUERY = graphql(`
  query PasswordRecoveryChannels {
    passwordRecoveryChannels {
      sms
      email
    }
  }
`);

/**
 * Fetches on render.
 */
export const usePasswordRecoveryChannelsQuery = queryHook(PASSWORD_RECOVERY_CHANNELS_QUERY);
/**
 * Fetches when its function is called.
 */
export const usePasswordRecoveryChannelsLazyQuery = lazyQueryHook(PASSWORD_RECOVERY_CHANNELS_QUERY);
/**
 * Fetches with a given client, outside components.
 */
export const ssrPasswordRecoveryChannelsQuery = queryRunner(PASSWORD_RECOVERY_CHANNELS_QUERY);
