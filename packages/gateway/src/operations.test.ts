/*
 * Sends the operations that the app exports to a gateway and checks that each is answered or
 * refused with a code. Variables get their values from `samples` by name, or else from their type
 * in the schema. Each case opens its own app, logs in, sends the operation and then requests the
 * gateway addresses found in the answer. A separate test compares the resolvers with the schema's
 * fields.
 */
import {
  getNullableType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  print,
  type DocumentNode,
  type GraphQLInputType,
  type OperationDefinitionNode,
  typeFromAST,
} from 'graphql';
import * as api from '~/graphql';
import { resolvers } from './resolvers';
import { schema } from './schema';
import { openApp } from './testing';

// Jest moves this call above the imports, so a module that asks for the client while loading gets
// an empty object.
jest.mock('~/client/client', () => ({}));

const documents = Object.values<object>(api).filter(
  (value): value is DocumentNode => 'kind' in value && value.kind === 'Document',
);
/**
 * Fragments make no test of their own, but they stay in `document`, which is printed whole, so an
 * operation's spreads still resolve.
 */
const operations = documents.flatMap((document) =>
  document.definitions
    .filter((definition): definition is OperationDefinitionNode => definition.kind === 'OperationDefinition')
    .map((definition) => ({ name: definition.name!.value, document, definition })),
);

/** Realistic values for variables with these names. */
const samples: Record<string, unknown> = {
  page: 1,
  pageSize: 20,
  storeId: '101',
  unit: '0001',
  unit_id: '0001',
  unitId: '0001',
  username: 'maria@exemplo.com.br',
  password: 'feira123',
  ecommerceProductId: '10001',
  productId: '10001',
  comboId: '1',
  addComboToCartId: '1',
  orderId: '48210',
  raffle_id: 'verao',
  purchaseId: '31400',
  benefitInWalletId: 'feira15',
  initialDate: '2026-12-23',
  finalDate: '2026-12-09',
  startDate: '2026-12-01',
  endDate: '2026-12-31',
  documentNo: '16899535009',
  email: 'nova@exemplo.com.br',
  cityId: '3509502',
  federativeUnit: 'SP',
  postalCode: '13101-200',
};

/** Optional variables are left out, so that lists come back unfiltered. */
function sample(name: string, type: GraphQLInputType): unknown {
  // Comes before the check for optional types, so a name listed in `samples` is filled in even
  // where the schema would allow leaving it out.
  if (name in samples) return samples[name];
  if (!isNonNullType(type)) return undefined;
  return required(name, type.ofType);
}

/**
 * Expects a type without its outer `!`. For `[ID!]!` it receives `[ID!]`, strips the inner `!` and
 * returns `['texto']`, because `ID` isn't among the scalars below.
 */
function required(name: string, type: GraphQLInputType): unknown {
  if (isListType(type)) return [required(name, getNullableType(type.ofType))];
  if (isEnumType(type)) return type.getValues()[0].value;
  // Fields go back through `sample`, so optional ones become undefined and vanish when the
  // variables are written as JSON.
  if (isInputObjectType(type))
    return Object.fromEntries(
      Object.values(type.getFields()).map((field) => [field.name, sample(field.name, field.type)]),
    );
  return { Int: 1, Float: 1, Boolean: true }[String(type)] ?? 'texto';
}

test('every query and mutation of the schema has a resolver', () => {
  const fields = [schema.getQueryType()!, schema.getMutationType()!].flatMap((type) =>
    Object.keys(type.getFields()),
  );
  expect(Object.keys(resolvers).sort()).toEqual(fields.sort());
});

test.each(operations)(
  '$name is answered or refused, but never fails, and its pictures exist',
  async ({ document, definition }) => {
    // The clock stands still on the day of `initialDate` in `samples`, so the outcome doesn't
    // depend on the day of the test run.
    const { gateway, headers } = openApp({ now: () => new Date('2026-12-23T12:00:00-03:00') });
    // Can pass all samples at once, since GraphQL reads only the variables that the document
    // declares.
    const login = await gateway.answer({ query: print(api.LOGIN_MUTATION), variables: samples, headers });
    headers.authorization = `Bearer ${(login.data!.login as { accessToken: string }).accessToken}`;
    const variables = Object.fromEntries(
      (definition.variableDefinitions ?? []).map(({ variable, type }) => [
        variable.name.value,
        sample(variable.name.value, typeFromAST(schema, type as never) as GraphQLInputType),
      ]),
    );
    const { data, errors = [] } = await gateway.answer({ query: print(document), variables, headers });
    // refusals have a code; faults in the gateway and answers that break the schema don't
    for (const error of errors) expect(error).toMatchObject({ extensions: { code: 'refused' } });
    // Null passes, as a refusal may leave no data. The key is absent when the operation wasn't
    // executed at all.
    expect(data).toBeDefined();

    // Without addresses `match` returns null, which makes an empty set. Below, the address is
    // compared along with the status, so that a failure names it.
    const addresses = new Set(JSON.stringify(data).match(/http:\/\/localhost:4000\/[^"]+/g));
    for (const address of addresses)
      expect([address, (await gateway.handle({ url: address })).status]).toEqual([address, 200]);
  },
);
