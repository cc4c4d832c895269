import { readSnapshot, snapshots } from './savedState';

const ref = (id: string) => ({ __ref: id });
const long = 'x'.repeat(300_000);

const records = {
  'Product:1': { __typename: 'Product', id: '1', name: long },
  'Banner:1': { __typename: 'Banner', id: '1', name: long },
  'Store:1': { __typename: 'Store', id: '1', name: 'Centro' },
  'Company:{}': { __typename: 'Company', name: 'Pomarim' },
  'Consumer:34': { __typename: 'Consumer', id: '34', address: ref('ConsumerAddress:5') },
  'ConsumerAddress:5': { __typename: 'ConsumerAddress', id: '5' },
  ROOT_QUERY: {
    __typename: 'Query',
    me: ref('Consumer:34'),
    stores: [ref('Store:1')],
    screenOpen: 'ecommerce',
    'ecommerceProducts:{"storeId":"1"}': { products: [ref('Product:1')] },
    orders: { results: [] },
    'banners({"storeId":"1"})': [ref('Banner:1')],
    'configuration({"retailerFlagId":null})': { name: 'Pomarim' },
  },
};
const contents = (text: string) => {
  const { ROOT_QUERY, ...others } = readSnapshot(text);
  return [...Object.keys(ROOT_QUERY ?? {}), ...Object.keys(others)];
};

it('leaves out of a large state what is quickly fetched again, and never what a start needs', () => {
  const [withoutLists, least, ...more] = [...snapshots(records)].map(contents);
  const needed = ['__typename', 'me', 'stores', 'screenOpen'];
  const neededRecords = ['Consumer:34', 'ConsumerAddress:5', 'Store:1', 'Company:{}'];

  expect(withoutLists).toEqual([
    ...needed,
    'banners({"storeId":"1"})',
    'configuration({"retailerFlagId":null})',
    ...neededRecords.slice(0, 3),
    'Banner:1',
    'Company:{}',
  ]);
  expect(least).toEqual([...needed, ...neededRecords]);
  expect(more).toEqual([]);
});

it('saves a small state whole', () => {
  const [everything] = snapshots({ ROOT_QUERY: records.ROOT_QUERY, 'Flyer:9': { id: '9' } });
  expect(contents(everything)).toEqual([...Object.keys(records.ROOT_QUERY), 'Flyer:9']);
});
