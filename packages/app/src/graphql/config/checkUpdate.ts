/*
 * Checks an app version on a given OS for updates; all three inputs are required.
 */
import { graphql, queryHook } from '../graphql';

export const CHECK_UPDATE_QUERY = graphql(`
  query CheckUpdate($os: OS!, $os_version: String!, $app_version: String!) {
    checkUpdate(os: $os, os_version: $os_version, app_version: $app_version) {
      status
      store_url
    }
  }
`);

export const useCheckUpdateQuery = queryHook(CHECK_UPDATE_QUERY);
