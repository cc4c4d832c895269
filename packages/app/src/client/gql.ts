import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { buildDocument } from '~/graphql/buildDocument';

/** A document for fields that only the app's cache has, so that the schema can't type it. */
export const gql = <Data, Variables extends OperationVariables>(
  text: TemplateStringsArray | string,
  ...fragments: DocumentNode[]
) => buildDocument([text].flat().join(''), fragments) as TypedDocumentNode<Data, Variables>;
