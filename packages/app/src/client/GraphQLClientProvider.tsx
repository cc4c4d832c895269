/*
 * Gives the components inside it the app's shared Apollo client for their queries.
 */
import { ApolloProvider } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';
import { client } from './client';

export const GraphQLClientProvider = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);
