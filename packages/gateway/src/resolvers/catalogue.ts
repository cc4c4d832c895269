import { roundToCents } from '../../../app/src/contexts/cart/cartTotals';
import { unitPrice } from '../../../app/src/components/ProductCartItem/unitPrice';
import { slugify } from '../../../app/src/utils/text';
import type { Account } from '../account';
import type { Resolvers } from '../call';
import { combos } from '../data/combos';
import { brands, departments, type Model } from '../data/models';
import type { Site } from '../data/stores';
import { notFound } from '../errors';
import { picturePath } from '../pictures';
import { plain } from '../places/search';
import { findProduct, modelsAt, productAt, requireProduct, type Product } from '../shelf';
import { requireSite, siteIds } from '../sites';

/** A department of this id stands for a page of products that a slug names. */
const pageDepartment = '77777';
const productPages: Record<string, (model: Model) => boolean> = {
  'ofertas-da-semana': ({ now }) => now !== undefined,
  'preco-do-clube': ({ club }) => club !== undefined,
  'leve-mais': ({ tiers }) => tiers !== undefined,
};

export const viewPage = (slug: string) => ({
  __typename: 'ActionViewDepartment',
  departmentId: pageDepartment,
  slug,
});
export const viewDepartment = (name: string) => {
  const { id, slug } = departments.find((department) => department.name === name)!;
  return { __typename: 'ActionViewDepartment', departmentId: id, slug };
};

const departmentsOf = ({ retailer }: Account) =>
  departments.map(({ id, name, slug, picture, sections }) => ({
    id,
    name,
    slug,
    menuImage: picturePath(retailer, `department-${id}`),
    avatarImage: picturePath(retailer, `department-${id}`),
    picture,
    children: sections,
  }));

type Combo = (typeof combos)[number];

function comboItems(account: Account, site: Site, { id, items }: Combo) {
  return items.flatMap(({ model, quantity }, index) => {
    const product = findProduct(account, site, model.id);
    if (!product) return [];
    return {
      ...product,
      comboItemId: `${id}-${index + 1}`,
      code: model.barcode,
      storeId: siteIds(site).store,
      brand: model.brand,
      weighable: Boolean(product.initialWeight),
      takeAwayOnly: Boolean(model.pickUpOnly),
      medicalPrescription: false,
      priorityQuantity: quantity,
      priorityVariant: product.variants.find((variant) => variant.default) ?? null,
    };
  });
}

function comboAt(account: Account, site: Site, combo: Combo) {
  const items = comboItems(account, site, combo);
  const total = items.reduce(
    (sum, item) =>
      sum + unitPrice(item, item.priorityQuantity, item.priorityVariant?.percentage) * item.priorityQuantity,
    0,
  );
  return {
    id: combo.id,
    name: combo.name,
    description: combo.description,
    aggregatePrice: roundToCents(total),
    imageUrl: picturePath(account.retailer, combo.picture),
    comboItems: items,
  };
}

export const findCombo = (id: string) => combos.find((combo) => combo.id === id);

/** Two of each department first, so that a strip of offers shows more than fruit. */
function mixed(list: Model[]): Model[] {
  const inFront = list.filter(
    (model) => list.filter(({ department }) => department === model.department).indexOf(model) < 2,
  );
  return [...inFront, ...list.filter((model) => !inFront.includes(model))];
}

function carouselsOf(account: Account, site: Site) {
  const products = (choose: (model: Model) => boolean) =>
    mixed(modelsAt(site).filter((model) => choose(model) && model.stock !== 0))
      .slice(0, 12)
      .map((model) => productAt(account, site, model));
  const page = (name: string, slug: string) => ({
    name,
    products: products(productPages[slug]),
    action: viewPage(slug),
  });
  const department = (name: string, departmentName: string) => ({
    name,
    products: products((model) => model.department.name === departmentName),
    action: viewDepartment(departmentName),
  });
  const combo = (id: string) => ({
    ...comboAt(account, site, findCombo(id)!),
    action: { __typename: 'ActionViewCombo', comboId: id, slug: slugify(findCombo(id)!.name) },
  });
  return [
    page('Ofertas da semana', 'ofertas-da-semana'),
    department('Direto da horta', 'Hortifrúti'),
    combo('1'),
    ...(account.retailer.club ? [page('Preço do clube', 'preco-do-clube')] : []),
    combo('2'),
    page('Leve mais, pague menos', 'leve-mais'),
    department('Da nossa padaria', 'Padaria'),
  ];
}

function bannersOf({ retailer }: Account, site: Site) {
  const banner = (name: string, type: string, action: object | null, device = 'ALL') => ({
    id: `${siteIds(site).store}-${name}`,
    name,
    type,
    device,
    media: { type: 'IMAGE', path: picturePath(retailer, `banner-${name}`) },
    action,
  });
  const search = (text: string) => ({ __typename: 'ActionSearch', search: text, sortBy: 'RELEVANCE' });
  const outside = (to: string) => ({ __typename: 'ActionExternalLink', to });
  return [
    banner('feira', 'HOME', viewDepartment('Hortifrúti')),
    banner('cafe', 'HOME', viewDepartment('Padaria'), 'MOBILE'),
    banner('churrasco', 'HOME', viewDepartment('Açougue')),
    banner('limpeza', 'HOME', viewDepartment('Limpeza')),
    banner('encarte', 'HOME', outside('/pages/encarte'), 'DESKTOP'),
    ...(retailer.club ? [banner('clube-alto', 'HOME_MAIN', viewPage('preco-do-clube'))] : []),
    banner('sorvetes', 'HOME_MAIN', search('sorvete')),
    banner('vinhos', 'HOME_MAIN', search('vinho')),
    banner('pets', 'HOME_MAIN', viewDepartment('Pet')),
  ];
}

/** What a store's record holds of the catalogue, made only when it is asked for. */
export const catalogueOf = (account: Account, site: Site) => ({
  departments: () => departmentsOf(account),
  banners: () => bannersOf(account, site),
  carousels: () => carouselsOf(account, site),
});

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
