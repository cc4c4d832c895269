import { ApolloLink } from '@apollo/client';
import type {
  DocumentNode,
  FragmentDefinitionNode,
  OperationDefinitionNode,
  SelectionSetNode,
} from 'graphql';
import { map } from 'rxjs';
import contract from '../contract.json';

type Answer = Record<string, unknown>;

/** What the schema promises, by type and field. `scripts/contract.js` explains the entries. */
const promises: Partial<Record<string, Answer>> = contract;

/**
 * Makes every answer keep what the schema promises, so that no screen has to ask whether a promised value has come: a
 * gateway may leave out what it has nothing for.
 */
export const contractLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => (result.data ? { ...result, data: complete(operation.query, result.data) } : result)),
  ),
);

/**
 * Follows the document, because another gateway may call its types differently. Only the members of a union are told
 * apart by their `__typename`.
 */
function complete({ definitions }: DocumentNode, data: Answer) {
  const fragmentNamed = (name: string) =>
    definitions.find((one) => 'name' in one && one.name?.value === name) as FragmentDefinitionNode;

  /** Returns null if something is missing that nothing can replace. */
  function completeRecord(record: Answer, type: string, { selections }: SelectionSetNode): Answer | null {
    for (const selection of selections) {
      if (selection.kind === 'Field') {
        const { name, alias = name, selectionSet } = selection;
        const promise = promises[type]?.[name.value];
        const value = completeValue(record[alias.value], promise, selectionSet);
        if (value === null && String(promise).endsWith('!')) return null;
        record[alias.value] = value;
      } else {
        const { typeCondition, selectionSet } =
          selection.kind === 'InlineFragment' ? selection : fragmentNamed(selection.name.value);
        const inner = typeCondition?.name.value ?? type;
        const applies = inner === type || inner === record.__typename;
        if (applies && !completeRecord(record, inner, selectionSet)) return null;
      }
    }
    return record;
  }

  function completeValue(sent: unknown, promise: unknown, selectionSet?: SelectionSetNode): unknown {
    const value = sent ?? replacementFor(promise);
    if (Array.isArray(value)) {
      const entry = selectionSet && typeIn(promise);
      return value.map((one) => completeValue(one, entry, selectionSet)).filter((one) => one !== null);
    }
    return selectionSet && value ? completeRecord(value as Answer, typeIn(promise), selectionSet) : value;
  }

  const operation = definitions.find((one) => one.kind === 'OperationDefinition') as OperationDefinitionNode;
  return completeRecord(data, operation.operation === 'query' ? 'Query' : 'Mutation', operation.selectionSet);
}

const typeIn = (promise: unknown) => String(promise).replace(/\W/g, '');

function replacementFor(promise: unknown): unknown {
  if (!promise || typeof promise !== 'string') return promise ?? null;
  if (promise.startsWith('[')) return [];
  return promise.startsWith('{') ? { __typename: typeIn(promise) } : null;
}
