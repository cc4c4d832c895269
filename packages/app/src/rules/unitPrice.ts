export interface PricedProduct {
  price: number;
  priceWithDiscount?: number | null;
  wholesale?: { price: number; minimunQuantity: number }[] | null;
  clubSale?: {
    price?: number | null;
    priceWithDiscount?: number | null;
    minimunQuantity?: number | null;
    maximunQuantity?: number | null;
  } | null;
}

/** Removes the tiny errors of binary fractions, which would turn 57.5 into 57.499… and round it down. */
const exact = (value: number) => Number(value.toFixed(6));

/** The price of a variant that costs this `percentage` of the full price. */
export const variantPrice = (price: number | null | undefined, percentage?: number | null) =>
  Math.round(exact((price ?? 0) * (percentage ?? 100))) / 100;

/** The club's offer. It doesn't hold for products with wholesale tiers, even below the first tier. */
export const clubSaleOf = <Sale>(product: { clubSale?: Sale; wholesale?: readonly unknown[] | null }) =>
  product.wholesale?.length ? null : product.clubSale;

/** Units beyond the club price's limit cost the regular price, and the customer sees the average. */
function clubPrice(product: PricedProduct, quantity: number): number | null {
  const clubSale = clubSaleOf(product);
  if (!clubSale) return null;
  const { priceWithDiscount: club, price: regular } = clubSale;
  const minimum = clubSale.minimunQuantity || 0;
  const maximum = clubSale.maximunQuantity || Infinity;
  if (quantity >= minimum && quantity <= maximum) return club ?? 0;
  if (quantity < maximum) return null;
  const total = maximum * (club ?? 0) + (quantity - maximum) * (regular ?? 0);
  return Math.ceil(exact((total / quantity) * 100)) / 100;
}

/** The price of the last tier that the quantity reaches, in the server's order. */
const wholesalePrice = ({ wholesale }: PricedProduct, quantity: number) =>
  wholesale?.filter((tier) => tier.minimunQuantity <= quantity).at(-1)?.price;

/** The price of one unit if `quantity` of them are in the cart. `percentage` is the chosen variant's share. */
export function unitPrice(
  product: PricedProduct | null | undefined,
  quantity = 0,
  percentage?: number | null,
): number {
  if (!product) return 0;
  const listed = product.clubSale?.price || product.priceWithDiscount || product.price;
  const special = wholesalePrice(product, quantity) ?? clubPrice(product, quantity);
  return variantPrice(special ?? listed, percentage);
}
