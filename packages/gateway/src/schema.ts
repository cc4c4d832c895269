import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildSchema,
  defaultFieldResolver,
  type GraphQLFieldResolver,
  type GraphQLObjectType,
} from 'graphql';
import type { Call } from './call';
import { resolvers } from './resolvers';

/**
 * The gateway's data has pictures and pages as paths. In answers they begin with the address at which the caller
 * reached the gateway.
 */
const withAddress = (value: unknown, { address }: Call) =>
  typeof value === 'string' && /^\/(pictures|pages)\//.test(value) ? address + value : value;

export const answerField: GraphQLFieldResolver<unknown, Call> = (source, args, call, info) =>
  withAddress(defaultFieldResolver(source, args, call, info), call);

/** Connects the schema with the resolvers. A missing resolver only fails when its field is requested. */
function buildGatewaySchema() {
  const schema = buildSchema(readFileSync(join(__dirname, '..', 'schema.graphql'), 'utf8'));
  const roots = [schema.getQueryType(), schema.getMutationType()] as GraphQLObjectType<unknown, Call>[];
  for (const field of roots.flatMap((root) => Object.values(root.getFields())))
    field.resolve = (_, args, call) => {
      const resolver = resolvers[field.name];
      if (!resolver) throw new Error(`The gateway doesn't answer "${field.name}"`);
      return withAddress(resolver(args as never, call), call);
    };
  return schema;
}

export const schema = buildGatewaySchema();
