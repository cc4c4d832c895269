import type { ApolloClient, ErrorLike, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';
import type { initGraphQLTada } from 'gql.tada';
import { useEffect, useEffectEvent, useState } from 'react';
import { lastMessages } from '~/utils/lastMessages';
import { buildDocument } from './buildDocument';
import type { introspection } from './graphql-env';

type Typed = ReturnType<
  typeof initGraphQLTada<{
    introspection: introspection;
    disableMasking: true;
    scalars: { JSON: Record<string, unknown>; Degrees: number };
  }>
>;

/** Types a document by the gateway's schema. The fields of fragments can be read directly. */
export const graphql = buildDocument as unknown as Typed;

/** Options are required if the document has required variables. */
type Options<Variables, All> = {} extends Variables ? [options?: All] : [options: All];

/** Adds the callbacks that the client's own `useQuery` doesn't have. They are called once for each result. */
type QueryOptions<Data, Variables extends OperationVariables> = useQuery.Options<Data, Variables> & {
  /** Called after each answer, not after changes of the cache. */
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
};

// The client's functions derive their result type from the exact options, which aren't known yet here. So the options
// are passed as `never`, and the result type is written out.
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
    const [messages] = useState(lastMessages);
    useEffect(() => {
      messages.hide();
      if (!loading) messages.remember(tell);
    }, [loading, error, messages]);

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

/** Makes a function that runs a query once, with the given client: the web server has one for each request. */
export const queryRunner =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (
    client: ApolloClient,
    ...[options]: Options<Variables, Omit<ApolloClient.QueryOptions<Data, Variables>, 'query'>>
  ) =>
    client.query<Data, Variables>({ query: document, ...options } as never);
