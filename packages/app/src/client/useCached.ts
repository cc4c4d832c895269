import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';

/** Watches a document in the cache, without a request to the gateway. */
export const useCached = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables?: Variables,
) => useQuery<Data>(query, { variables, fetchPolicy: 'cache-only' }).data;
