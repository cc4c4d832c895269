import type { ApolloClient, ErrorLike, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';
import { initGraphQLTada } from 'gql.tada';
import { useEffect, useEffectEvent } from 'react';
import type { introspection } from './graphql-env';

/** Types a document from the gateway's schema. A fragment's fields are read like any other. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  disableMasking: true;
  scalars: { JSON: Record<string, unknown> };
}>();

/** Only a document without required variables can be run without options. */
type Options<Variables, All> = {} extends Variables ? [options?: All] : [options: All];

/** The client tells a query's outcome in its result only; these are called once for each outcome. */
type QueryOptions<Data, Variables extends OperationVariables> = useQuery.Options<Data, Variables> & {
  /** After every answer, but not after edits of the cache. */
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
};

// The client's functions read their result's type from the options they are given. An accessor's options are not
// known yet, so they go in as `never` and the result's states are named here.
type States = 'empty' | 'complete' | 'streaming';

export const queryHook =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (...[options]: Options<Variables, QueryOptions<Data, Variables>>) => {
    const { onCompleted, onError, ...query } = options ?? {};
    const result = useQuery(document, query as never) as useQuery.Result<Data, Variables, States>;
    const { data, error, loading } = result;

    const tell = useEffectEvent(() => {
      if (error) onError?.(error);
      else if (data) onCompleted?.(data);
    });
    useEffect(() => {
      if (!loading) tell();
    }, [loading, error]);

    return result;
  };

export const lazyQueryHook =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: useLazyQuery.Options<Data, Variables>) =>
    useLazyQuery(document, options as never) as useLazyQuery.ResultTuple<Data, Variables, States>;

export const mutationHook =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: useMutation.Options<Data, Variables>) =>
    useMutation(document, options as never) as useMutation.ResultTuple<Data, Variables>;

/** Runs a query once, on the client that it is given: the web server has one for each request. */
export const queryRunner =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (
    client: ApolloClient,
    ...[options]: Options<Variables, Omit<ApolloClient.QueryOptions<Data, Variables>, 'query'>>
  ) =>
    client.query<Data, Variables>({ query: document, ...options } as never);
