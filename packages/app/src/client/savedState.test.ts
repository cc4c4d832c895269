/*
 * Runs one small set of records through the three snapshots and reads each text back, so that
 * saving and loading are checked together.
 */
import { readSnapshot, snapshots } from './savedState';

const ref = (id: string) => ({ __ref: id });

/**
 * Nothing refers to `Flyer:1`, so only the first snapshot, which copies records without following
 * references, keeps it. `ConsumerAddress:5` is reached from `me` through the customer.
 */
const records = {
  'Product:1': { __typename: 'Product', id: '1' },
  'Banner:1': { __typename: 'Banner', id: '1' },
  'Flyer:1': { __typename: 'Flyer', id: '1' },
  'Store:1': { __typename: 'Store', id: '1' },
  'Company:{}': { __typename: 'Company' },
  'Consumer:34': { __typename: 'Consumer', id: '34', address: ref('ConsumerAddress:5') },
  'ConsumerAddress:5': { __typename: 'ConsumerAddress', id: '5' },
  ROOT_QUERY: {
    me: ref('Consumer:34'),
    stores: [ref('Store:1')],
    screenOpen: 'ecommerce',
    token: 'access',
    orders: { results: [] },
    'ecommerceProducts:{"storeId":"1"}': { products: [ref('Product:1')] },
    'banners({"storeId":"1"})': [ref('Banner:1')],
  },
};

it('a large state is saved without what is quickly loaded again, but always with what a start needs', () => {
  const [everything, withoutLists, least] = snapshots.map((snapshot) => {
    const { ROOT_QUERY, ...others } = readSnapshot(snapshot(records));
    return [...Object.keys(ROOT_QUERY ?? {}), ...Object.keys(others)].sort();
  });
  // `least` is compared with this list as it stands, so it must stay in sorted order. `token` is
  // in none of the lists, because no snapshot saves it.
  const needed = ['Company:{}', 'Consumer:34', 'ConsumerAddress:5', 'Store:1', 'me', 'screenOpen', 'stores'];
  const banners = ['Banner:1', 'banners({"storeId":"1"})'];
  // `orders` has no arguments, but is left out as a paged field.
  const lists = ['Flyer:1', 'Product:1', 'ecommerceProducts:{"storeId":"1"}', 'orders'];

  expect(least).toEqual(needed);
  expect(withoutLists).toEqual([...needed, ...banners].sort());
  expect(everything).toEqual([...needed, ...banners, ...lists].sort());
});
