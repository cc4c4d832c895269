import type { introspection } from '~/graphql/graphql-env';

type Types = introspection['types'];

type Members = {
  [Name in keyof Types as Types[Name] extends { kind: 'UNION' } ? Name : never]: Types[Name] extends {
    possibleTypes: infer Member;
  }
    ? Member[]
    : never;
};

/** The types of each union in the schema, which the cache doesn't know by itself. */
export const possibleTypes: Members = {
  ActionLink: [
    'ActionExternalLink',
    'ActionInternalPage',
    'ActionSearch',
    'ActionViewCombo',
    'ActionViewDepartment',
    'ActionViewOrder',
    'ActionViewProduct',
  ],
  CartItemUpdate: ['PriceCartItemUpdate', 'QuantityCartItemUpdate'],
  ChangedCartItem: ['RemovedCartItemChange', 'UpdatedCartItemChange'],
};
