/*
 * Measures how long Apollo's cache takes to write, read and save product lists of 20, 200 and 2000
 * entries, and prints the medians as a table. Invented products fill an answer to the product list
 * query, which goes through the app's own type policies and its first snapshot function. The steps
 * of one measurement share a cache and build on each other, so their order matters.
 */
import { InMemoryCache } from '@apollo/client';
import type { ResultOf } from 'gql.tada';
import { snapshots } from '../src/client/savedState';
import { cacheTypePolicies } from '../src/client/typePolicies';
import { PRODUCTS_LIST_QUERY } from '../src/graphql/catalogue/productsList';

type Answer = ResultOf<typeof PRODUCTS_LIST_QUERY>;
type Product = NonNullable<NonNullable<Answer['ecommerceProducts']>['products']>[number];

const runs = 15;
const query = PRODUCTS_LIST_QUERY;
const variables = { page: 1, pageSize: 2000, storeId: '1' };

const product = (index: number): Product & { __typename: string } => ({
  __typename: 'EcommerceProduct',
  id: String(index),
  name: `Arroz branco tipo 1, pacote de ${index} kg`,
  slug: `arroz-branco-tipo-1-pacote-de-${index}-kg`,
  image: `https://pictures.example/products/${index}/large.webp`,
  price: 25.9,
  priceWithDiscount: 22.9,
  quantityDescription: `${index} kg`,
  discount: 11.58,
  initialWeight: 1,
  incrementalWeight: 1,
  stock: 120,
  limitSaleCart: null,
  expiration: null,
  expirationDate: null,
  wholesale: [{ price: 21.9, minimunQuantity: 3 }],
  clubSale: null,
  unitOfMeasurement: { name: 'Unidade', abbreviation: 'un' },
  variants: [],
});

/**
 * Sorts the 15 times and takes the one at index 7, the eighth, so a few slow runs, such as the
 * first, hardly count.
 */
function median(run: () => void): string {
  const times = Array.from({ length: runs }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return `${times.sort((a, b) => a - b)[Math.floor(runs / 2)].toFixed(2)} ms`;
}

function measure(count: number) {
  const products = Array.from({ length: count }, (_, index) => product(index));
  const data: Answer = { ecommerceProducts: { page: 1, products, records: count, meta: null } };
  let cache = new InMemoryCache();
  return {
    products: count,
    write: median(() => {
      // Each run starts with an empty cache, since writing again over the same data would be
      // different work. The last run's cache stays for the steps below.
      cache = new InMemoryCache({ typePolicies: cacheTypePolicies });
      cache.writeQuery({ query, variables, data });
    }),
    read: median(() => {
      // Drops the results remembered from earlier reads, so that each run puts the list together
      // anew. "read again" leaves them in place.
      cache.gc({ resetResultCache: true });
      cache.readQuery({ query, variables });
    }),
    'read again': median(() => cache.readQuery({ query, variables })),
    save: median(() => snapshots[0](cache.extract())),
    'characters saved': snapshots[0](cache.extract()).length,
  };
}

console.log(`The client's cache, median of ${runs} runs:`);
console.table([20, 200, 2000].map(measure));
