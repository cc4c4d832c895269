/*
 * Passes typed documents on to Apollo: the cache access and ssrQuery use the app's one client
 * directly, while query and mutation are hooks, which must run during rendering and take their
 * client from the provider unless the options name one.
 */
import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation, useQuery } from '@apollo/client/react';
import { client } from './client';

type Document<Data, Variables extends OperationVariables> = TypedDocumentNode<Data, Variables>;

/** Reads and writes the app's cache once, and runs queries and mutations in components. */
export const cacheHelper = {
  writeQuery<Data, Variables extends OperationVariables>(query: Document<Data, Variables>, data: Data) {
    client.writeQuery<unknown>({ query, data });
  },

  /** Null when the cache lacks a field of the document. */
  readQuery<Data, Variables extends OperationVariables>(
    query: Document<Data, Variables>,
    options?: { variables?: Variables },
    optimistic = false,
  ): Data | null {
    // Unless optimistic is set, the result leaves out what unanswered mutations have written
    // provisionally.
    return client.readQuery<unknown>({ ...options, query, optimistic }) as Data | null;
  },

  query: function useWatchedQuery<Data, Variables extends OperationVariables>(
    query: Document<Data, Variables>,
    options?: useQuery.Options<Data, Variables>,
  ) {
    return useQuery(query, options as useQuery.Options<Data, Variables>);
  },

  ssrQuery<Data, Variables extends OperationVariables>(
    query: Document<Data, Variables>,
    options?: Omit<ApolloClient.QueryOptions<Data, Variables>, 'query'>,
  ) {
    return client.query({ query, ...options } as ApolloClient.QueryOptions<Data, Variables>);
  },

  mutation: function useRunMutation<Data, Variables extends OperationVariables>(
    mutation: Document<Data, Variables>,
    options?: useMutation.Options<Data, Variables>,
  ) {
    const [run] = useMutation<Data, Variables>(mutation, options);
    // The loading and error state is dropped, so callers learn the outcome from the promise that
    // run returns.
    return run;
  },
};
