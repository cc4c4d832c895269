export interface LimitedProduct {
  stock?: number | null;
  limitSaleCart?: number | null;
}

/** How much of a product one cart takes: what the store has, and no more than it sells to each customer. */
export const largestQuantity = ({ stock, limitSaleCart }: LimitedProduct) =>
  Math.min(stock ?? Infinity, limitSaleCart || Infinity);
