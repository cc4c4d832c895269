import { parse } from 'gql.tada';
import type {
  DocumentNode,
  FragmentDefinitionNode,
  OperationDefinitionNode,
  SelectionSetNode,
} from 'graphql';

/** The types that all gateways call alike. */
const sharedTypes = ['AppSale', 'CurrentFlyer', 'Store', 'Unit', 'WalletBenefit'];

const isShared = ({ typeCondition }: FragmentDefinitionNode) =>
  sharedTypes.includes(typeCondition.name.value);

/**
 * Makes a document from its text and the fragments that it uses. A gateway refuses a document that names a type
 * otherwise than it does. So only fragments on the shared types are sent as such; all others are replaced by their
 * fields.
 */
export function buildDocument(text: string, fragments: DocumentNode[] = []): DocumentNode {
  // the library's own type only knows texts that are written out
  const [own] = (parse as (text: string) => DocumentNode)(text).definitions as [OperationDefinitionNode];
  const used = [...new Set(fragments.flatMap(({ definitions }) => definitions as FragmentDefinitionNode[]))];
  const replaced = new Map(
    used
      .filter((one) => !isShared(one))
      .map(({ name, selectionSet }) => [name.value, selectionSet.selections]),
  );

  const withFields = (set: SelectionSetNode): SelectionSetNode => ({
    ...set,
    selections: set.selections.flatMap((selection) => {
      if (selection.kind === 'FragmentSpread') return replaced.get(selection.name.value) ?? selection;
      if (!selection.selectionSet) return selection;
      return { ...selection, selectionSet: withFields(selection.selectionSet) };
    }),
  });
  const definition = { ...own, selectionSet: withFields(own.selectionSet) };
  return { kind: 'Document', definitions: [definition, ...used.filter(isShared)] } as DocumentNode;
}
