/*
 * Writes answers into a cache and reads them back, to check which of them share a stored field or
 * record, and which join, replace or survive one another. `write` and `read` build a document from
 * the text of a single field, with its arguments and selection, so a test can write under one text
 * and ask under another. Where variables are needed, as for carts and lists of stores, a test
 * writes with a document of its own.
 */
import { gql } from '@apollo/client';
import { initCache } from './cache';

let cache: ReturnType<typeof initCache>;
beforeEach(() => {
  cache = initCache({}, null);
});

/**
 * The bare name, under which the data holds the value: "orders(page: 1)" gives "orders", and so
 * does "orders { id }".
 */
const nameOf = (field: string) => field.split(/[ (]/, 1)[0];
const write = (field: string, value: unknown) =>
  cache.writeQuery({ query: gql(`{ ${field} }`), data: { [nameOf(field)]: value } });
/**
 * Gives undefined when the cache can't answer the whole document.
 */
const read = (field: string) =>
  cache.readQuery<Record<string, unknown>>({ query: gql(`{ ${field} }`) })?.[nameOf(field)];

it.each([
  ['ecommerceProducts', 'products'],
  ['orders', 'results'],
  ['shoppingListItems', 'items'],
  ['getPointsHistory', 'items'],
  ['appSales', 'appSales'],
  ['walletBenefits', 'items'],
  ['economizometerItems', 'items'],
])('joins the pages of %s until the first page is loaded again', (field, list) => {
  // The page number is in the arguments and in the answer, so the same writes serve the fields
  // that read it from either.
  const writePage = (page: number, items: number[] | null) =>
    write(`${field}(page: ${page})`, items && { page, records: 5, [list]: items });
  // Asking for page 1 gives the whole joined list, because the page is no part of the key under
  // which it is stored.
  const joined = () => read(`${field}(page: 1)`);

  writePage(1, [1, 2]);
  writePage(2, [3, 4]);
  writePage(3, [5]);
  // An empty answer for a later page leaves the list alone. By now `pageEnds` is [2, 4, 5]; it
  // comes back with the list, which is why `toMatchObject` is used.
  writePage(4, null);
  expect(joined()).toMatchObject({ page: 3, records: 5, [list]: [1, 2, 3, 4, 5] });
  writePage(1, [6]);
  expect(joined()).toMatchObject({ page: 1, records: 5, [list]: [6] });
  // For the first page there is nothing before it to keep, so null replaces the list.
  writePage(1, null);
  expect(joined()).toBeNull();
});

// `ecommerceProducts` is stored under all given arguments except the page, `appSales` under a
// fixed choice that has `sortBy` but not `pageSize`, and the last two under their bare names.
it.each([
  [
    'ecommerceProducts(storeId: 1, departmentId: 2)',
    'ecommerceProducts(storeId: 1, departmentId: 3)',
    'apart',
  ],
  ['appSales(unit: 1, sortBy: NAME)', 'appSales(unit: 1, sortBy: PRICE)', 'apart'],
  ['appSales(unit: 1, pageSize: 10)', 'appSales(unit: 1, pageSize: 20)', 'as one'],
  ['orders(status: OPEN)', 'orders', 'as one'],
  ['pushMessages(initialDate: "2026-01-02")', 'pushMessages', 'as one'],
])('keeps %s and %s %s', (written, asked, relation) => {
  write(written, { page: 1 });
  expect(Boolean(read(asked))).toBe(relation === 'as one');
});

it('keeps the messages when an answer has none', () => {
  write('pushMessages', { pushMessages: [1] });
  write('pushMessages', null);
  expect(read('pushMessages')).toEqual({ pushMessages: [1] });
});

it('ignores what an earlier version saved instead of the list of stores', () => {
  // An object where the list should be: the lookup must find nothing instead of calling `find` on
  // it.
  write('stores', { results: [] });
  expect(read('readEcommerceStoreById(storeId: "1")')).toBeUndefined();
});

describe('a cart', () => {
  const item = { __typename: 'CartItem', id: '1' };
  // The document asks for `consumerId` under the name `id` and not for `storeId`, so the cart has
  // no key until the merge function takes the store from the arguments.
  const writeCart = (cartItems: (typeof item)[] | null) =>
    cache.writeQuery<unknown>({
      query: gql`
        query ($storeId: ID!) {
          cart(storeId: $storeId) {
            id: consumerId
            cartItems {
              id
            }
          }
        }
      `,
      variables: { storeId: '7' },
      data: { cart: { __typename: 'Cart', id: '34', cartItems } },
    });
  const record = () => cache.extract()['Cart:{"storeId":"7","consumerId":"34"}'];

  it('belongs to a store and a customer, even if its document doesn’t ask for the store', () => {
    writeCart([item]);
    expect(record()).toMatchObject({ storeId: '7', consumerId: '34', cartItems: [{ __ref: 'CartItem:1' }] });
  });

  // The merge passes over null only; an empty list is a real answer and replaces the items.
  it('keeps its items when an answer has none, and loses them with an empty list', () => {
    writeCart([item]);
    writeCart(null);
    expect(record()?.cartItems).toEqual([{ __ref: 'CartItem:1' }]);
    writeCart([]);
    expect(record()?.cartItems).toEqual([]);
  });
});

// `Retailer` is stored as `Company`, which has a single record, so the second write adds the phone
// and keeps the domain.
it('keeps records together or apart whatever the gateway calls their types', () => {
  write('company { domain }', { __typename: 'Retailer', domain: 'pomarim.example' });
  write('company { phone }', { __typename: 'Retailer', phone: '19 3255-0140' });
  expect(read('company { domain phone }')).toMatchObject({
    domain: 'pomarim.example',
    phone: '19 3255-0140',
  });

  // The state has no id and is recognised by `federativeUnit`. Stored inside the place, it would
  // be replaced by the second write, which has no `name`.
  const city = (state: object) => ({
    __typename: 'Place',
    id: '35',
    state: { __typename: 'Region', federativeUnit: 'SP', ...state },
  });
  write('store { id state { federativeUnit name } }', city({ name: 'São Paulo' }));
  write('address { id state { federativeUnit } }', city({}));
  expect(read('store { id state { name } }')).toMatchObject({ state: { name: 'São Paulo' } });
});

// Each pair has one of the fields that mark a part, and its presence is enough, even with null as
// in `variantDescription`. By type and id alone both would be `Part:7`, and the second write would
// change the first.
it.each([
  ['a combo’s items', { comboItemId: '1', priorityQuantity: 2 }, { comboItemId: '2', priorityQuantity: 5 }],
  ['a freight’s hours', { fromTime: '08:00', price: 2.9 }, { fromTime: '09:00', price: null }],
  ['a product’s variants', { name: 'Inteiro', percentage: 100 }, { name: 'Metade', percentage: 50 }],
  [
    'an order’s lines',
    { name: 'Arroz', variantDescription: null },
    { name: 'Café', variantDescription: null },
  ],
])('keeps %s apart, though the next ones have the same ids', (_, first, second) => {
  const part = (fields: object) => [{ __typename: 'Part', id: '7', ...fields }];
  const fields = `{ id ${Object.keys(first).join(' ')} }`;
  write(`first ${fields}`, part(first));
  write(`second ${fields}`, part(second));
  expect(read(`first ${fields}`)).toEqual(part(first));
});

it('finds a store only in the list that was loaded without arguments', () => {
  const stores = gql`
    query ($pickup: Boolean) {
      stores(pickup: $pickup) {
        id
      }
    }
  `;
  const find = (id: string) => read(`readEcommerceStoreById(storeId: "${id}") { id }`);

  expect(find('1')).toBeUndefined();
  // `pickup` is left undefined here, so the list is stored under the bare name `stores`, where the
  // lookup reads. The null below counts as a given argument and puts that list under a key of its
  // own.
  cache.writeQuery({ query: stores, data: { stores: [{ __typename: 'Store', id: '1' }] } });
  cache.writeQuery({
    query: stores,
    variables: { pickup: null },
    data: { stores: [{ __typename: 'Store', id: '2' }] },
  });
  expect(find('1')).toMatchObject({ id: '1' });
  expect(find('2')).toBeUndefined();
});
