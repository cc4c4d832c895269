import {
  defaultDataIdFromObject,
  isReference,
  type FieldPolicy,
  type InMemoryCacheConfig,
  type Reference,
  type StoreObject,
  type TypePolicies,
} from '@apollo/client';
import type { FieldReadFunction } from '@apollo/client/cache';

type KeyArguments = FieldPolicy['keyArgs'];
/** `pageEnds`: how long the joined list is after each page. A gateway may send shorter pages than asked for. */
type Page = (StoreObject & { pageEnds?: number[] }) | null;

/** The page number under which the app writes back a joined list that it has changed itself. */
export const allPages = -1;

interface Paging {
  /** Where the page's number is read: for most fields in the request, for some in the answer. */
  pageFrom?: 'request' | 'answer';
  firstPage?: 0 | 1;
}

/** A list that is loaded page by page. The first page replaces the list, later ones are appended. */
const paged = (
  list: string,
  keyArgs: KeyArguments,
  { pageFrom = 'request', firstPage = 1 }: Paging = {},
): FieldPolicy<Page> => ({
  keyArgs,
  merge(stored, incoming, { args }) {
    if (args?.page === allPages) return incoming && { ...incoming, pageEnds: stored?.pageEnds };
    const page = (pageFrom === 'answer' && incoming?.page) || (args?.page ?? firstPage);
    const place = page - firstPage;
    if (!incoming) return (place && stored) || null;
    const held = itemsOf(stored, list);
    // a list that an earlier version of the app has saved has no ends
    const ends = stored?.pageEnds ?? Array<number>(place).fill(held.length);
    // After a deletion the last page is requested again, because its entries have moved up. It replaces its earlier
    // version.
    const start = place ? (ends[place - 1] ?? held.length) : 0;
    const entries = itemsOf(incoming, list);
    return {
      ...incoming,
      [list]: [...held.slice(0, start), ...entries],
      pageEnds: [...ends.slice(0, place), start + entries.length],
    };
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

/**
 * Stores a field under the arguments that were really given, except `left`. Without any it has its bare name, even if
 * its document declares some.
 */
function givenArgumentsBut(left?: string): KeyArguments {
  return (args) => {
    const given = Object.keys(args ?? {}).filter((name) => name !== left && args?.[name] !== undefined);
    return given.length > 0 && given.sort();
  };
}

/** Finds a record in the list that was loaded without arguments. */
const findIn =
  (list: string, idField: string, argument: string): FieldReadFunction =>
  (_, { args, readField }) => {
    const records = readField<readonly Reference[]>(list);
    // an earlier version of the app may have saved something else here
    if (!Array.isArray(records)) return undefined;
    return records.find((record: Reference) => readField(idField, record) === args?.[argument]);
  };

const keepWhenNull: FieldPolicy<readonly unknown[] | null> = {
  merge: (stored, incoming) => incoming ?? stored ?? null,
};

/** Keeps the company in one record, whatever the gateway calls its type. */
const company: FieldPolicy<StoreObject | Reference | null> = {
  merge(_, incoming, { toReference }) {
    if (!incoming || isReference(incoming)) return incoming;
    const record = { ...incoming, __typename: 'Company' };
    return toReference(record, true) ?? record;
  },
};

/**
 * By these fields the cache recognises a combo's items, a freight's hours, a product's variants and an order's lines. It
 * stores them in what they belong to, because the next combo, freight, product or order may use the same ids.
 */
const partFields = ['comboItemId', 'fromTime', 'percentage', 'variantDescription'];

/**
 * Chooses the key of a record. By default that is its type and id; the exceptions are recognised by their fields,
 * because another gateway may call their types otherwise.
 */
export const keyOf: NonNullable<InMemoryCacheConfig['dataIdFromObject']> = (object, context) => {
  // Records are saved. A card that the customer has typed stays inside its local field, which isn't.
  if ('securityCode' in object) return undefined;
  if (partFields.some((field) => field in object)) return undefined;
  // Documents ask for different fields of a state, and some don't ask for its id.
  if (object.__typename && object.federativeUnit) return ['federativeUnit'];
  return defaultDataIdFromObject(object, context);
};

export const cacheTypePolicies: TypePolicies = {
  Query: {
    fields: {
      ...pagedFields,
      company,
      pushMessages: { keyArgs: false, merge: (stored, incoming) => incoming ?? stored ?? null },
      units: { keyArgs: givenArgumentsBut() },
      stores: { keyArgs: givenArgumentsBut() },
      readUnitById: findIn('units', '_id', 'unitId'),
      readEcommerceStoreById: findIn('stores', 'id', 'storeId'),
    },
  },
  Cart: {
    keyFields: ({ storeId, consumerId }) => (storeId && consumerId ? ['storeId', 'consumerId'] : false),
    // Some documents don't ask for the cart's store. It is the one in the arguments.
    merge(_, incoming, { args, toReference }) {
      if (!incoming || isReference(incoming)) return incoming;
      const cart = { ...incoming, storeId: incoming.storeId || args?.storeId || '' };
      return toReference(cart, true) ?? cart;
    },
    fields: { cartItems: keepWhenNull, changedCartItems: keepWhenNull },
  },
  Company: { keyFields: [] },
  // Every answer holds the whole list, so a missing entry was deleted. The cache would replace the list in any case;
  // these rules only keep it from warning about that.
  ClubShoppingList: { merge: false, fields: { items: { merge: false } } },
  ShoppingList: { fields: { items: { merge: false } } },
  Consumer: { fields: { addresses: { merge: false } } },
};
