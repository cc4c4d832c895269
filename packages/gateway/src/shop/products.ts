/*
 * Turns catalogue models into the products that one store sells, with prices and gaps in the range
 * worked out from the store's number. `findProduct` and `requireProduct` search only the models
 * that the store sells, then hand the match to `productAt`, which lays the account's changes and
 * sales over it. A product id joins the store's number to the model's id in four digits, and sold
 * amounts are looked up under that id.
 */
import { roundToCents } from '~/rules/cartTotals';
import { slugify } from '~/utils/text';
import type { Account } from '../account';
import { dayFrom } from '../clock';
import { descriptionOf } from '../data/descriptions';
import { models, type Model } from '../data/models';
import type { More } from '../data/products/row';
import type { Site } from '../data/stores';
import { notFound } from '../errors';
import { emojiPath } from '../pictures/emoji';

type Variant = [name: string, percentage: number];

/** The variants of each kind. The first one is the default. */
const cuts: Record<NonNullable<More['cut']>, Variant[]> = {
  meat: [
    ['Peça', 100],
    ['Em bifes', 100],
    ['Em cubos', 100],
    ['Moída', 100],
  ],
  fish: [
    ['Com pele', 100],
    ['Sem pele', 100],
    ['Em cubos', 100],
    ['Para sashimi', 100],
    ['Em tiras finas', 100],
    ['Para assar', 100],
    ['Temperada', 100],
    ['Moída', 100],
  ],
  half: [
    ['Inteiro', 100],
    ['Metade', 50],
  ],
  ripeness: [
    ['Madura', 100],
    ['Verde', 100],
  ],
  slices: [
    ['Em fatias', 100],
    ['Em pedaço', 100],
  ],
};

/**
 * Used when a model names no stock of its own. A stock of 0 is kept as 0.
 */
const plentyOfStock = 60;

/** Stores with even numbers are a little more expensive. All stores but the first lack some products. */
const priceAt = (site: Site, price: number) =>
  site.number % 2 ? price : roundToCents(Math.round(price * 10.3) / 10 - 0.01);
/**
 * Store 2 adds 14 to the model's id, so it lacks model 9 (23 % 23 is 0) and model 32.
 */
const sells = (site: Site, model: Model) =>
  site.number === 1 || (Number(model.id) + site.number * 7) % 23 !== 0;

/**
 * An empty string means that the product has no picture, while `lost` asks for a picture under
 * that very name.
 */
const imageOf = ({ photo, picture }: Model) =>
  photo === 'none' ? '' : emojiPath(photo === 'lost' ? 'lost' : picture);

/**
 * Model 37 in store 2 becomes `20037`. Model ids must fit in four digits, because readers of a
 * product id cut off exactly the last four.
 */
export const productId = (site: Site, { id }: Model) => `${site.number}${id.padStart(4, '0')}`;

/** The model's id in a product's id. The same model has a different product id in each store. */
export const modelOf = (id: string) => String(Number(id.slice(-4)));

/**
 * With `expires` at 5 the product counts as expiring, with 6 it doesn't. A value of 0 still gets a
 * date, since only undefined means no expiry.
 */
function expirationOf({ expires }: Model, now: Date) {
  if (expires === undefined) return { expiration: null, expirationDate: null };
  return {
    expiration: expires > 5 ? 'NON_EXPIRED' : 'EXPIRES_IN_5_DAYS',
    expirationDate: dayFrom(now, expires),
  };
}

/** A model as a store sells it, with that store's price and stock. */
export function productAt(account: Account, site: Site, known: Model) {
  const { now, retailer, changes } = account;
  // Changes are looked up by the catalogue name, before `{marca}` is replaced, and win over the
  // model's own fields.
  const model = { ...known, ...changes.products?.[known.name] };
  const id = productId(site, model);
  const name = model.name.replace('{marca}', retailer.name);
  const price = priceAt(site, model.price);
  // Zero stands for no sale, and the discount and club price below test for it.
  const sale = model.now ? priceAt(site, model.now) : 0;
  const weighed = model.pack === 'kg';
  const [initialWeight, incrementalWeight] = weighed ? (model.weight ?? [0.5, 0.25]) : [null, null];
  const sold = account.sold.get(id) ?? 0;
  const club = retailer.club && model.club;
  // The two discounts differ in unit. With a price of 10, a sale at 8 and a club price of 7,
  // `discount` is 20 (percent), while the club's is 1 (money, counted from the sale price).
  return {
    id,
    modelId: model.id,
    name,
    slug: slugify(name),
    image: imageOf(model),
    price,
    priceWithDiscount: sale,
    discount: sale ? Math.round((1 - sale / price) * 100) : 0,
    quantityDescription: ['kg', 'un'].includes(model.pack) ? '' : model.pack,
    initialWeight,
    incrementalWeight,
    stock: Math.max(0, (model.stock ?? plentyOfStock) - sold),
    limitSaleCart: model.limit ?? 0,
    ...expirationOf(model, now()),
    wholesale: (model.tiers ?? []).map(([minimunQuantity, tier]) => ({
      minimunQuantity,
      price: priceAt(site, tier),
    })),
    clubSale: club
      ? {
          price: sale || price,
          priceWithDiscount: priceAt(site, club[0]),
          minimunQuantity: club[1] ?? null,
          maximunQuantity: club[2] ?? null,
          discount: roundToCents((sale || price) - priceAt(site, club[0])),
          endDate: dayFrom(now(), 7),
        }
      : null,
    unitOfMeasurement: weighed
      ? { name: 'Quilograma', abbreviation: 'KG' }
      : { name: 'Unidade', abbreviation: 'UN' },
    variants: (model.cut ? cuts[model.cut] : []).map(([variant, percentage], index) => ({
      id: String(index + 1), // each product has these ids
      name: variant,
      percentage,
      default: index === 0,
    })),
    description: descriptionOf(model, name),
    department: model.department.name,
    departmentId: model.department.id,
    departmentSlug: model.department.slug,
    // Being a function, this builds the similar products only when asked, so products that list
    // each other don't recurse endlessly. Unsold models are dropped before the cut to `records`,
    // so they don't use up places.
    similarProducts: ({ records }: { records?: number | null }) =>
      similarTo(known)
        .filter((other) => sells(site, other))
        .slice(0, records ?? 10)
        .map((other) => productAt(account, site, other)),
  };
}

export type Product = ReturnType<typeof productAt>;

/**
 * Models of the same section come first, then the rest of the department. The two lists can't
 * overlap, and neither holds the model itself.
 */
const similarTo = (model: Model) => [
  ...models.filter(({ section, id }) => section === model.section && id !== model.id),
  ...models.filter(({ section, department }) => department === model.department && section !== model.section),
];

export const modelsAt = (site: Site) => models.filter((model) => sells(site, model));

/** The product for a model in a store, or undefined if the store doesn't sell it. */
export function findProduct(account: Account, site: Site, modelId: string): Product | undefined {
  const model = modelsAt(site).find(({ id }) => id === modelId);
  return model && productAt(account, site, model);
}

/** Finds a product by its id, which also tells the store. */
export function requireProduct(account: Account, id: string): { site: Site; model: Model; product: Product } {
  // Everything before the last four digits is the store's number: `120037` belongs to store 12.
  const site = account.sites.find(({ number }) => String(number) === id.slice(0, -4));
  const model = site && modelsAt(site).find((one) => productId(site, one) === id);
  // Covers an unknown store, an unknown model and a model that this store doesn't sell.
  if (!model) throw notFound('Produto não encontrado');
  return { site, model, product: productAt(account, site, model) };
}
