interface LimitedProduct {
  stock?: number | null;
  limitSaleCart?: number | null;
}

/** The greatest quantity of a product in one cart: the store's stock, or less if it limits the sale per customer. */
export const largestQuantity = ({ stock, limitSaleCart }: LimitedProduct) =>
  Math.min(stock ?? Infinity, limitSaleCart || Infinity);
