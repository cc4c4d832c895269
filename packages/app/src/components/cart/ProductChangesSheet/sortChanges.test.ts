/*
 * Checks how a list of cart changes is split into lists of product names. The helpers build single
 * changes, and each row of the table gives the input and then the names expected under price,
 * quantity and out of stock, in the order of the input.
 */
import { sortChanges, type CartChange } from './sortChanges';

const price = { __typename: 'PriceCartItemUpdate', fromPrice: 8, toPrice: 9 } as const;
const quantity = { __typename: 'QuantityCartItemUpdate', fromQuantity: 3, toQuantity: 1 } as const;
const removed = (name: string): CartChange => ({ __typename: 'RemovedCartItemChange', product: { name } });
const updated = (name: string, ...updates: (typeof price | typeof quantity)[]): CartChange => ({
  __typename: 'UpdatedCartItemChange',
  product: { name },
  updates,
});
/**
 * The double cast gets a type name past the compiler that the union lacks, so that the last row
 * can show such a change being skipped without an error.
 */
const unknownChange = { __typename: 'RenamedCartItemChange' } as unknown as CartChange;

test.each<[CartChange[], price: string[], quantity: string[], outOfStock: string[]]>([
  [[updated('Leite', price)], ['Leite'], [], []],
  [[updated('Leite', quantity)], [], ['Leite'], []],
  [[updated('Leite', quantity, price)], ['Leite'], ['Leite'], []],
  [[removed('Caqui'), updated('Leite', price), removed('Aipim')], ['Leite'], [], ['Caqui', 'Aipim']],
  [[unknownChange], [], [], []],
])('%j', (changes, productsWillChangePrice, productsWillChangeQuantity, productsOutOfStock) => {
  expect(sortChanges(changes)).toEqual({
    productsWillChangePrice,
    productsWillChangeQuantity,
    productsOutOfStock,
  });
});
