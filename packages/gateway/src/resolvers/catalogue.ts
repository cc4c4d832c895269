import { slugify } from '~/utils/text';
import type { Account } from '../account';
import type { Resolvers } from '../call';
import { brands, type Model } from '../data/models';
import { pageDepartment, productPages } from '../data/productPages';
import { notFound } from '../errors';
import { plain } from '../places/search';
import { comboAt, findCombo } from '../shop/combos';
import { modelsAt, productAt, requireProduct, type Product } from '../shop/shelf';
import { requireSite } from '../sites';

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

const payable = ({ price, priceWithDiscount }: Product) => priceWithDiscount || price;

const orders = {
  RELEVANCE: (a: Product, b: Product) => Number(b.stock > 0) - Number(a.stock > 0),
  LOWER_PRICE: (a: Product, b: Product) => payable(a) - payable(b),
  HIGHER_PRICE: (a: Product, b: Product) => payable(b) - payable(a),
  ALPHABETICAL_ASC: (a: Product, b: Product) => a.name.localeCompare(b.name, 'pt-BR'),
  ALPHABETICAL_DESC: (a: Product, b: Product) => b.name.localeCompare(a.name, 'pt-BR'),
};

/** Every word must begin a word of the product's name or of its place in the shop; a barcode must match whole. */
function matchesText({ name, section, department, barcode }: Model, text: string): boolean {
  if (text === barcode) return true;
  const known = plain(`${name} ${section.name} ${department.name}`).split(/[^a-z0-9]+/);
  return plain(text)
    .split(/\s+/)
    .every((word) => known.some((part) => part.startsWith(word.replace(/s$/, ''))));
}

function listProducts(
  { page, pageSize, storeId, departmentId, search, sortBy, brandIds, price, slugPage }: ProductFilter,
  account: Account,
) {
  const site = requireSite(account, storeId);
  const onPage = departmentId === pageDepartment ? productPages[slugPage ?? ''] : undefined;
  const found = modelsAt(site)
    .filter((model) =>
      departmentId === pageDepartment
        ? onPage?.(model)
        : !departmentId || [model.department.id, model.section.id].includes(departmentId),
    )
    .filter((model) => !search?.trim() || matchesText(model, search.trim()))
    .map((model) => ({ brand: model.brand, product: productAt(account, site, model) }));

  const minimum = price?.minimumPrice ?? 0;
  const maximum = price?.maximumPrice ?? Infinity;
  const chosen = found
    .filter(({ brand }) => !brandIds?.length || (brand && brandIds.includes(slugify(brand))))
    .map(({ product }) => product)
    .filter((product) => payable(product) >= minimum && payable(product) <= maximum)
    .sort(orders[sortBy ?? 'RELEVANCE']);
  const prices = found.map(({ product }) => payable(product));
  return {
    page,
    records: chosen.length,
    products: chosen.slice((page - 1) * pageSize, page * pageSize),
    meta: {
      brands: brands
        .filter((name) => found.some(({ brand }) => brand === name))
        .map((name) => ({ id: slugify(name), name })),
      price: found.length
        ? { minimumPrice: Math.min(...prices), maximumPrice: Math.max(...prices) }
        : { minimumPrice: 0, maximumPrice: 0 },
    },
  };
}

export const catalogueResolvers: Resolvers = {
  ecommerceProducts: (filter: ProductFilter, { account }) => listProducts(filter, account),

  ecommerceProduct: ({ id }: { id: string }, { account }) => requireProduct(account, id).product,

  combo({ comboId, storeId }: { comboId: string; storeId: string }, { account }) {
    const combo = findCombo(comboId);
    if (!combo) throw notFound('Combo não encontrado');
    // the storefront asks without a chosen store
    return comboAt(account, storeId ? requireSite(account, storeId) : account.sites[0], combo);
  },
};
