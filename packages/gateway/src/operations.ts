/*
 * Runs one GraphQL operation against the schema. `run` gets the checked document from
 * `readDocument`, returns validation errors without executing, and otherwise has `answerField`
 * resolve the fields with `call` as their context.
 */
import { execute, GraphQLError, parse, validate, type DocumentNode, type ExecutionResult } from 'graphql';
import type { Call } from './call';
import { answerField, schema } from './schema';

export interface Operation {
  query: string;
  variables?: Record<string, unknown>;
  operationName?: string;
}

interface CheckedDocument {
  document: DocumentNode;
  errors: readonly GraphQLError[];
}

/** The app sends the same few documents again and again. Each is parsed and validated only once. */
const documents = new Map<string, CheckedDocument>();

/**
 * Invalid documents are kept together with their errors. A syntax error throws in `parse`, before
 * anything is stored.
 */
function readDocument(query: string): CheckedDocument {
  const known = documents.get(query);
  if (known) return known;
  const document = parse(query);
  const checked = { document, errors: validate(schema, document) };
  documents.set(query, checked);
  return checked;
}

export async function run(
  { query, variables, operationName }: Operation,
  call: Call,
): Promise<ExecutionResult> {
  try {
    const { document, errors } = readDocument(query);
    if (errors.length) return { errors };
    const result = await execute({
      schema,
      document,
      variableValues: variables,
      operationName,
      contextValue: call,
      fieldResolver: answerField,
    });
    // An error with a code is an expected refusal and isn't logged. For others the original error
    // is preferred, because its stack leads to the cause.
    for (const error of result.errors ?? [])
      if (!error.extensions.code) console.error(error.originalError ?? error);
    return result;
  } catch (error) {
    // Turns a syntax error from `parse` into a normal answer. Anything else rejects the promise.
    if (error instanceof GraphQLError) return { errors: [error] };
    throw error;
  }
}
