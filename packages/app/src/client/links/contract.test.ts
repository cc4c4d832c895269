/*
 * Checks that `contractLink` fills in partial answers so that they keep the schema's promises. The
 * first test compares `contract.json`, which the link works from, with the schema. The table then
 * sends chosen partial answers through a client whose last link returns them at once, without a
 * network. The last test does the same for every exported operation: it makes a full answer from
 * the schema, thins it out, sends it through the link and lets `graphql` judge the outcome.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import {
  buildSchema,
  executeSync,
  getNullableType,
  isEnumType,
  isListType,
  isObjectType,
  isUnionType,
  printSchema,
  visit,
  type DocumentNode,
  type GraphQLOutputType,
} from 'graphql';
import { of } from 'rxjs';
import * as api from '~/graphql';
import { randomlyLacking } from '~/testing/leaveOut';
import { schema } from '~/testing/schema';
import { contractOf } from '../../../scripts/contract';
import contract from '../contract.json';
import { possibleTypes } from '../possibleTypes';
import { contractLink } from './contract';

jest.mock('~/client/client', () => ({}));

const cache = new InMemoryCache({ possibleTypes });

/** What a screen receives when a gateway answers a document with `data`. */
async function received(document: DocumentNode, data: unknown, errors?: { message: string }[]) {
  // The link fills in records in place, so `data` itself may be changed by this call.
  const link = contractLink.concat(new ApolloLink(() => of({ data, errors } as ApolloLink.Result)));
  const client = new ApolloClient({ cache, link });
  // Without `no-cache`, answers would be written to the cache that all tests share. With `all`,
  // data that comes along with errors is still returned.
  const options = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const;
  // Fragments may stand among the definitions, so all are searched. `client.query` doesn't accept
  // a mutation.
  const isMutation = document.definitions.some((one) => 'operation' in one && one.operation === 'mutation');
  const answer = isMutation
    ? await client.mutate({ mutation: document, ...options })
    : await client.query({ query: document, ...options });
  return answer.data;
}

test('contract.json fits the schema; otherwise `npm run gql` writes it anew', () => {
  // The round trip through JSON gives the computed contract the form that the file has.
  expect(contract).toEqual(JSON.parse(JSON.stringify(contractOf(schema))));
});

test.each<[what: string, query: string, sent: object, received: object]>([
  [
    'a promised value is replaced, any other is null',
    '{ order { id remarks active createdDate total: orderTotalValue orderItems { id } store { name } } }',
    { order: { id: '1' } },
    {
      order: {
        id: '1',
        remarks: null,
        active: false,
        createdDate: '',
        total: 0,
        orderItems: [],
        store: null,
      },
    },
  ],
  [
    'a record without an id is made of such values',
    '{ configuration { club { app { active } } } cart { quantityOfItems cartItems { id } } }',
    { configuration: {} },
    {
      configuration: { club: { __typename: 'Channels', app: { __typename: 'Activation', active: false } } },
      cart: { __typename: 'Cart', quantityOfItems: 0, cartItems: null },
    },
  ],
  [
    'what nothing can replace takes the record around it with it',
    '{ cart { cartItems { id product { name } } } store { coordinates { lat lng } } }',
    {
      cart: { cartItems: [null, { id: '1' }, { id: '2', product: {} }] },
      store: { coordinates: { lat: 1 } },
    },
    { cart: { cartItems: [{ id: '2', product: { name: '' } }] }, store: { coordinates: null } },
  ],
  [
    'a gateway may call its types differently, but not the members of a union',
    `{ c: cart { ...Changes } }
    fragment Changes on Cart {
      changedCartItems { ... on UpdatedCartItemChange { updates { ... on PriceCartItemUpdate { toPrice } } } }
    }`,
    {
      c: {
        __typename: 'Basket',
        changedCartItems: [
          { __typename: 'RemovedCartItemChange' },
          { __typename: 'UpdatedCartItemChange', updates: [{ __typename: 'PriceCartItemUpdate' }] },
        ],
      },
    },
    {
      c: {
        __typename: 'Basket',
        changedCartItems: [
          { __typename: 'RemovedCartItemChange' },
          {
            __typename: 'UpdatedCartItemChange',
            updates: [{ __typename: 'PriceCartItemUpdate', toPrice: 0 }],
          },
        ],
      },
    },
  ],
])('%s', async (_, query, sent, expected) => {
  // Fields that the client adds, such as `__typename`, may be surplus, but lists must have the
  // expected length. Of the three cart items above, `null` and the one without a product drop out,
  // which leaves only '2'.
  expect(await received(gql(query), sent, [{ message: 'Only a part could be loaded' }])).toMatchObject(
    expected,
  );
});

/** The schema without arguments, so that every document can be run without variables. */
const bare = buildSchema(printSchema(schema));
// Changes only the rebuilt copy; `schema` keeps its arguments for the contract test.
for (const type of Object.values(bare.getTypeMap()).filter(isObjectType))
  for (const field of Object.values(type.getFields())) field.args = [];
const withoutArguments = { VariableDefinition: () => null, Argument: () => null };

const samples: Partial<Record<string, unknown>> = { Boolean: true, Float: 1.5, Int: 2, ID: '1', String: 'a' };

/**
 * Ignores whether a type may be null, so the full answer has no gaps. An object becomes `{}`,
 * because the executor asks for each of its fields separately. A union needs the `__typename` by
 * which the executor finds the member.
 */
function sampleOf(type: GraphQLOutputType): unknown {
  const inner = getNullableType(type);
  if (isListType(inner)) return [sampleOf(inner.ofType), sampleOf(inner.ofType)];
  if (isUnionType(inner)) return { __typename: inner.getTypes()[0].name };
  return isEnumType(inner) ? inner.getValues()[0].value : (samples[String(inner)] ?? {});
}

test('whatever is left out, the answers to all documents keep what the schema promises', async () => {
  const operations = Object.values<object>(api).filter(
    (one): one is DocumentNode =>
      'definitions' in one && (one as DocumentNode).definitions[0].kind === 'OperationDefinition',
  );
  // If the filter matched nothing, the loop would check nothing and the test would still pass.
  expect(operations.length).toBeGreaterThan(100);
  for (const operation of operations) {
    const document = visit(operation, withoutArguments);
    const full = executeSync({
      schema: bare,
      document,
      rootValue: {},
      fieldResolver: (_, _arguments, _context, { returnType }) => sampleOf(returnType),
    });
    for (let seed = 1; seed <= 3; seed++) {
      const rootValue = await received(document, randomlyLacking(seed, 0.3)(full.data));
      // Running the document again on the completed answer makes `graphql` report an error
      // wherever a field that must not be null is null.
      const { errors } = executeSync({
        schema: bare,
        document,
        rootValue,
        // `path.key` is the alias if there is one, as in the answer: `total: orderTotalValue` is
        // read from `total`.
        fieldResolver: (record, _arguments, _context, { path }) => record[path.key],
      });
      // The seed is compared along with the errors so that a failure shows which run it was.
      expect([seed, errors]).toEqual([seed, undefined]);
    }
  }
});
