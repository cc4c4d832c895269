import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildSchema,
  defaultFieldResolver,
  isCompositeType,
  isUnionType,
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

const contract = readFileSync(join(__dirname, '..', 'schema.graphql'), 'utf8');

/** The types that all gateways call alike, beside the members of unions, which are told apart by their names. */
const sharedTypes = ['Query', 'Mutation', 'AppSale', 'CurrentFlyer', 'Store', 'Unit', 'WalletBenefit'];

/** The schema of a gateway that calls its types otherwise. The journeys run with it, because the app has to, too. */
export function schemaWithOtherNames() {
  const types = Object.values(buildSchema(contract).getTypeMap()).filter(isCompositeType);
  const members = types.flatMap((type) => (isUnionType(type) ? type.getTypes() : []));
  const fixed = [...sharedTypes, ...members.map(({ name }) => name)];
  const names = types.map(({ name }) => name).filter((name) => !fixed.includes(name) && !/^__/.test(name));
  return buildSchema(contract.replace(new RegExp(`\\b(${names.join('|')})\\b`, 'g'), 'Other$1'));
}

/** Connects the schema with the resolvers. A missing resolver only fails when its field is requested. */
function buildGatewaySchema() {
  const schema = process.env.OTHER_TYPE_NAMES ? schemaWithOtherNames() : buildSchema(contract);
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
