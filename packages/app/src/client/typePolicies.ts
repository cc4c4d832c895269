import {
  isReference,
  type FieldPolicy,
  type Reference,
  type StoreObject,
  type TypePolicies,
} from '@apollo/client';
import type { FieldReadFunction } from '@apollo/client/cache';

type KeyArguments = FieldPolicy['keyArgs'];
type Page = StoreObject | null;

interface Paging {
  /** Most fields go by the page that was asked for, some by the one that the answer says it is. */
  pageFrom?: 'question' | 'answer';
  firstPage?: 0 | 1;
}

/** A list that is fetched page by page: the first page replaces it, a later one follows those before it. */
const paged = (
  list: string,
  keyArgs: KeyArguments,
  { pageFrom = 'question', firstPage = 1 }: Paging = {},
): FieldPolicy<Page> => ({
  keyArgs,
  merge(stored, incoming, { args }) {
    const page = (pageFrom === 'answer' && incoming?.page) || (args?.page ?? firstPage);
    if (page === firstPage) return incoming;
    if (!incoming) return stored ?? null;
    // A page is asked for again when its entries have moved up, and then takes the place of what was there.
    const before = args?.pageSize ? (page - firstPage) * args.pageSize : undefined;
    return { ...incoming, [list]: [...itemsOf(stored, list).slice(0, before), ...itemsOf(incoming, list)] };
  },
});

const itemsOf = (page: Readonly<Page> | undefined, list: string): readonly unknown[] => {
  const items = page?.[list];
  return Array.isArray(items) ? items : [];
};

export const pagedFields = {
  ecommerceProducts: paged('products', givenArgumentsBut('page')),
  orders: paged('results', false),
  shoppingListItems: paged('items', ['id']),
  getPointsHistory: paged('items', false),
  appSales: paged(
    'appSales',
    ['personalized', 'types', 'search', 'unit', 'departmentId', 'categoryId', 'activatable', 'sortBy'],
    { pageFrom: 'answer' },
  ),
  walletBenefits: paged('items', ['expired', 'consumed'], { pageFrom: 'answer' }),
  economizometerItems: paged('items', ['purchase_id'], { pageFrom: 'answer' }),
  greenCouponUserCoupons: paged('items', ['startDate', 'endDate'], { firstPage: 0 }),
};

/** A field asked for without arguments is stored under its bare name, even if its document knows some. */
function givenArgumentsBut(left?: string): KeyArguments {
  return (args) => {
    const given = Object.keys(args ?? {}).filter((name) => name !== left && args?.[name] !== undefined);
    return given.length > 0 && given.sort();
  };
}

/** Finds a record in the list that was fetched without arguments. */
const findIn =
  (list: string, idField: string, argument: string): FieldReadFunction =>
  (_, { args, readField }) => {
    const records = readField<readonly Reference[]>(list);
    // it may come from an earlier version's saved state
    if (!Array.isArray(records)) return undefined;
    return records.find((record: Reference) => readField(idField, record) === args?.[argument]);
  };

const keepWhenNull: FieldPolicy<readonly unknown[] | null> = {
  merge: (stored, incoming) => incoming ?? stored ?? null,
};

export const cacheTypePolicies: TypePolicies = {
  Query: {
    fields: {
      ...pagedFields,
      pushMessages: { keyArgs: false, merge: (stored, incoming) => incoming ?? stored ?? null },
      units: { keyArgs: givenArgumentsBut() },
      stores: { keyArgs: givenArgumentsBut() },
      readUnitById: findIn('units', '_id', 'unitId'),
      readEcommerceStoreById: findIn('stores', 'id', 'storeId'),
    },
  },
  Cart: {
    keyFields: ({ storeId, consumerId }) => (storeId && consumerId ? ['storeId', 'consumerId'] : false),
    // Some documents leave out the cart's store: it is the one that they asked for.
    merge(_, incoming, { args, toReference }) {
      if (!incoming || isReference(incoming)) return incoming;
      const cart = { ...incoming, storeId: incoming.storeId || args?.storeId || '' };
      return toReference(cart, true) ?? cart;
    },
    fields: { cartItems: keepWhenNull, changedCartItems: keepWhenNull },
  },
  ClubShoppingList: { merge: false, fields: { items: { merge: false } } },
  ShoppingList: { fields: { items: { merge: false } } },
  // Its id is the product's, which another combo may offer in another quantity.
  ComboItem: { keyFields: false },
  Company: { keyFields: [] },
  // an answer has them all: one that is missing was deleted
  Consumer: { fields: { addresses: { merge: false } } },
  ConsumerState: { keyFields: ['federativeUnit'] },
};
