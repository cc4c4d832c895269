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

/** Takes off the crumbs of binary fractions, which would turn 57.5 into 57.499… and round it down. */
const exact = (value: number) => Number(value.toFixed(6));

/** What a variant costs that takes this `percentage` of the price. */
export const variantPrice = (price: number | null | undefined, percentage = 100) =>
  Math.round(exact((price ?? 0) * percentage)) / 100;

/** The club's offer, if it holds: wholesale tiers put it out of force, even below the first of them. */
export const clubSaleOf = <Sale>(product: { clubSale?: Sale; wholesale?: readonly unknown[] | null }) =>
  product.wholesale?.length ? null : product.clubSale;

/** Beyond the club price's limit the rest costs the regular price; the customer sees the average. */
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

/** The last tier reached counts, in the server's order. */
const wholesalePrice = ({ wholesale }: PricedProduct, quantity: number) =>
  wholesale?.findLast((tier) => tier.minimunQuantity <= quantity)?.price;

/** What one unit costs in a cart that holds `quantity` of them. `percentage` is the chosen variant's share. */
export function unitPrice(product: PricedProduct | null | undefined, quantity = 0, percentage = 100): number {
  if (!product) return 0;
  const listed = product.clubSale?.price || product.priceWithDiscount || product.price;
  const special = wholesalePrice(product, quantity) ?? clubPrice(product, quantity);
  return variantPrice(special ?? listed, percentage);
}
