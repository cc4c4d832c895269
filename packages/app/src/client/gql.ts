import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { graphql } from 'gql.tada';

type Read = (text: string, fragments: DocumentNode[]) => unknown;

/** A document of fields that the app adds to the gateway's schema; its fragments stand at the end. */
export const gql = <Data, Variables extends OperationVariables>(
  text: TemplateStringsArray | string,
  ...fragments: DocumentNode[]
) => (graphql as Read)([text].flat().join(''), fragments) as TypedDocumentNode<Data, Variables>;
