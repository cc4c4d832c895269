/*
 * Answers the storefront's queries for product listings, single products and combos. A listing
 * starts from the models of one site, narrows them by department or page and then by search. The
 * brand and price choices in `meta` come from that result, before the brand and price filters
 * apply, so they do not shrink as the customer uses them. Sorting and paging come last. A product
 * or combo that cannot be found for its id ends in a not-found error.
 */
import { slugify } from '~/utils/text';
import type { Account } from '../account';
import type { Resolvers } from '../call';
import { brands, type Model } from '../data/models';
import { pageDepartment, productPages } from '../data/productPages';
import { groupWords } from '../data/searchWords';
import { notFound } from '../errors';
import { pageOf } from '../paging';
import { relevanceOf, wantedWords } from '../relevance';
import { comboAt, findCombo } from '../shop/combos';
import { findProduct, modelOf, modelsAt, productAt, requireProduct, type Product } from '../shop/products';
import { requireSite } from '../sites';

/**
 * `departmentId` may hold the id of a department, the id of a section, or `pageDepartment`, in
 * which case `slugPage` decides which products are listed.
 */
interface ProductFilter {
  page: number;
  pageSize: number;
  storeId: string;
  departmentId?: string | null;
  search?: string | null;
  sortBy?: keyof typeof orders | null;
  brandIds?: string[] | null;
  price?: { minimumPrice?: number | null; maximumPrice?: number | null } | null;
  slugPage?: string | null;
}

/**
 * A discount price of null or 0 counts as no discount, because `||` falls through to the normal
 * price.
 */
const payable = ({ price, priceWithDiscount }: Product) => priceWithDiscount || price;

const orders = {
  // Compares stock only and gives 0 for the rest. The sort is stable, so the search ranking
  // survives within the products in stock and within those that are sold out.
  RELEVANCE: (a: Product, b: Product) => Number(b.stock > 0) - Number(a.stock > 0),
  LOWER_PRICE: (a: Product, b: Product) => payable(a) - payable(b),
  HIGHER_PRICE: (a: Product, b: Product) => payable(b) - payable(a),
  ALPHABETICAL_ASC: (a: Product, b: Product) => a.name.localeCompare(b.name, 'pt-BR'),
  ALPHABETICAL_DESC: (a: Product, b: Product) => b.name.localeCompare(a.name, 'pt-BR'),
};

interface Found {
  model: Model;
  product: Product;
}

/** Products of a matching department or section rank above those that only have the word in their name. */
const groupBonus = 100;

function relevanceTo(wanted: string[], { model, product }: Found): number {
  const { brand, section, department } = model;
  const words = [section.name, department.name].flatMap((name) => groupWords[name] ?? []);
  const surroundings = [brand, section.name, department.name, ...words].join(' ');
  // The brand is cut from the name, so a word that matches the brand counts through the
  // surroundings and not also through the name.
  const relevance = relevanceOf(wanted, product.name.replace(brand ?? '', ''), surroundings);
  // A relevance of 0 stays 0, so the bonus cannot bring in a product that does not match. A
  // relevance of 7 becomes 107 when a wanted word is one of the group words.
  return relevance && relevance + (words.some((word) => wanted.includes(word)) ? groupBonus : 0);
}

/** Searches the products and returns the best matches first. A barcode finds the products that have it. */
function search(products: Found[], text: string): Found[] {
  const withBarcode = products.filter(({ model }) => model.barcode === text);
  if (withBarcode.length) return withBarcode;
  const wanted = wantedWords(text);
  return products
    .map((found) => ({ found, relevance: relevanceTo(wanted, found) }))
    .filter(({ relevance }) => relevance > 0)
    .sort((a, b) => b.relevance - a.relevance)
    .map(({ found }) => found);
}

function listProducts(
  { page, pageSize, storeId, departmentId, search: text, sortBy, brandIds, price, slugPage }: ProductFilter,
  account: Account,
) {
  const site = requireSite(account, storeId);
  // The own-property check keeps a slug such as "constructor" from finding something inherited
  // from Object.
  const onPage = slugPage && Object.hasOwn(productPages, slugPage) ? productPages[slugPage] : undefined;
  // On the page department an unknown slug leaves `onPage` undefined, so no model passes and the
  // list is empty instead of complete.
  const all = modelsAt(site)
    .filter((model) =>
      departmentId === pageDepartment
        ? onPage?.(model)
        : !departmentId || [model.department.id, model.section.id].includes(departmentId),
    )
    .map((model) => ({ model, product: productAt(account, site, model) }));
  const found = text?.trim() ? search(all, text.trim()) : all;

  const minimum = price?.minimumPrice ?? 0;
  const maximum = price?.maximumPrice ?? Infinity;
  // Once brands are chosen, products without a brand drop out. Brand ids are slugs, the same form
  // that `meta.brands` hands out. Both price limits are inclusive.
  const chosen = found
    .filter(({ model: { brand } }) => !brandIds?.length || (brand && brandIds.includes(slugify(brand))))
    .map(({ product }) => product)
    .filter((product) => payable(product) >= minimum && payable(product) <= maximum)
    .sort(orders[sortBy ?? 'RELEVANCE']);
  // Taken from `found` and not from `chosen`, so the range ignores the price filter itself.
  // Math.min of nothing is Infinity, which is why an empty result reports 0 to 0.
  const prices = found.map(({ product }) => payable(product));
  const { entries: products, records } = pageOf(chosen, page, pageSize);
  return {
    page,
    records,
    products,
    meta: {
      brands: brands
        .filter((name) => found.some(({ model }) => model.brand === name))
        .map((name) => ({ id: slugify(name), name })),
      price: found.length
        ? { minimumPrice: Math.min(...prices), maximumPrice: Math.max(...prices) }
        : { minimumPrice: 0, maximumPrice: 0 },
    },
  };
}

export const catalogueResolvers: Resolvers = {
  ecommerceProducts: (filter: ProductFilter, { account }) => listProducts(filter, account),

  ecommerceProduct({ id, storeId }: { id: string; storeId?: string | null }, { account }) {
    if (!storeId) return requireProduct(account, id).product;
    // The id is first turned into its model, and that model is then looked up at the requested
    // store.
    const product = findProduct(account, requireSite(account, storeId), modelOf(id));
    if (!product) throw notFound('Esta loja não vende o produto');
    return product;
  },

  combo({ comboId, storeId }: { comboId: string; storeId: string }, { account }) {
    const combo = findCombo(comboId);
    if (!combo) throw notFound('Combo não encontrado');
    // the storefront sends no store before the customer has chosen one
    return comboAt(account, storeId ? requireSite(account, storeId) : account.sites[0], combo);
  },
};
