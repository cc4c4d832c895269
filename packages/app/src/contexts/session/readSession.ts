/*
 * Takes a snapshot of the session from Apollo's cache and the two variables with the chosen store
 * and unit, without asking the gateway. Later changes don't reach a snapshot, so callers read a
 * new one when they need it.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { client } from '~/client/client';
import { TOKEN_QUERY } from '~/client/localState';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { ME_QUERY } from '~/graphql/consumer/me';
import { READ_ECOMMERCE_STORE_BY_ID_QUERY, READ_UNIT_BY_ID_QUERY } from '../selection/selection';

/**
 * `optimistic: true` includes the expected results of mutations still under way. An incomplete
 * answer in the cache gives null, hence the `?.` at each use.
 */
const readCache = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables?: Variables,
) => client.readQuery<Data>({ query, variables, optimistic: true });

/** Reads the current customer and their choices outside of React, or in components above `ConsumerProvider`. */
export const readSession = () => ({
  isLoggedIn: Boolean(readCache(TOKEN_QUERY)?.token),
  consumer: readCache(ME_QUERY)?.me,
  favoriteStore: readCache(READ_ECOMMERCE_STORE_BY_ID_QUERY, { storeId: selectedStoreIdReactiveVar() ?? '' })
    ?.readEcommerceStoreById,
  favoriteUnit: readCache(READ_UNIT_BY_ID_QUERY, { unitId: selectedUnitIdReactiveVar() ?? '' })?.readUnitById,
});

export type Session = ReturnType<typeof readSession>;
