/*
 * Checks which route and parameters an action leads to, and that actions without a target give
 * null. Both tables go through `actionTarget`; the second also covers `openable`, which adds a
 * warning.
 */
import { actionTarget, openable, type ActionLink } from './actionTarget';

/**
 * Department 12 is found under 3, so its route carries both ids. Department 4 has no `children`,
 * which the search for a parent must survive.
 */
const departments = [{ id: '3', children: [{ id: '12' }] }, { id: '4' }];

test.each<[ActionLink, route: string, params: object]>([
  [{ __typename: 'ActionViewProduct', productId: '7' }, 'product_details', { id: '7' }],
  [{ __typename: 'ActionViewCombo', comboId: '7' }, 'combo', { id: '7' }],
  [{ __typename: 'ActionViewOrder', orderId: '7' }, 'order_details', { id: '7' }],
  [{ __typename: 'ActionSearch' }, 'search', {}],
  [
    { __typename: 'ActionSearch', search: 'leite', brandIds: ['a', '', 'b'], minimumPrice: 10 },
    'search',
    { q: 'leite', brandIds: ['a', 'b'] },
  ],
  [
    { __typename: 'ActionSearch', minimumPrice: 10, maximumPrice: 20, sortBy: 'LOWER_PRICE' },
    'search',
    { minimumPrice: 10, maximumPrice: 20, sortBy: 'LOWER_PRICE' },
  ],
  [
    { __typename: 'ActionViewDepartment', departmentId: '3', slug: 'carnes' },
    'search',
    { departmentId: '3' },
  ],
  [
    { __typename: 'ActionViewDepartment', departmentId: '12', brandIds: ['a', 'b'], search: 'leite' },
    'search',
    { departmentId: '3', subdepartmentId: '12', brandIds: 'a,b', q: 'leite' },
  ],
  [{ __typename: 'ActionViewDepartment', departmentId: '99' }, 'search', { departmentId: '99' }],
  [
    { __typename: 'ActionViewDepartment', departmentId: '77777', slug: 'natal' },
    'search',
    { departmentId: '77777', slugPage: 'natal' },
  ],
])('%j opens %s with %j', (action, route, params) => {
  // `toEqual` ignores properties that are undefined, so a search without a text matches `{}`
  // although its parameters contain `q: undefined`.
  expect(actionTarget(action, departments)).toEqual({ route, params });
});

// A known kind without its id, and kinds that the switch doesn't list, even when `to` is set.
// `constructor` would be found on a plain object if the kinds were looked up there.
test.each<ActionLink>([
  { __typename: 'ActionViewProduct' },
  { __typename: 'ActionInternalPage', to: '/cart' },
  { __typename: 'ActionTeleport', to: 'https://pomarim.example' },
  { __typename: 'constructor' },
  {},
])('%j opens nothing', (action) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect([actionTarget(action, departments), openable(action)]).toEqual([null, null]);
  // The action is resolved twice but warned about once, because `actionTarget` itself stays
  // silent.
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
