import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';

/** What the cache holds for a document, now and after every change. The gateway isn't asked. */
export const useCached = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables?: Variables,
) => useQuery<Data>(query, { variables, fetchPolicy: 'cache-only' }).data;
