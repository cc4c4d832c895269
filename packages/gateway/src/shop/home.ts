/*
 * Builds the home of a store: its departments, banners and product carousels. homeOf hands out one
 * function for each part, and each call builds its part afresh from the account and the site.
 * Carousels pick models by a rule, mix the departments, and share a set of models already shown,
 * so their order decides which products each one gets. Banners and carousels carry an action that
 * tells the app where a tap leads.
 */
import { slugify } from '~/utils/text';
import type { Account } from '../account';
import { tallBanners, wideBanners } from '../data/banners';
import { departments, modelNamed, type Model } from '../data/models';
import { pageDepartment, productPages } from '../data/productPages';
import type { Site } from '../data/stores';
import { picturePath } from '../pictures';
import { siteIds } from '../sites';
import { comboAt, findCombo } from './combos';
import { modelsAt, productAt, productId } from './products';

/** Without banners, the departments of this store's home are at the top, in the header's colour. */
const storeWithoutWideBanners = 3;
/**
 * This store's list gets one more banner at its end, whose media is null.
 */
const storeWithLostBanner = 2;

const viewPage = (slug: string) => ({
  __typename: 'ActionViewDepartment',
  departmentId: pageDepartment,
  slug,
});
/**
 * The name must match a department in the data exactly, accents included: for an unknown name the
 * destructuring throws.
 */
const viewDepartment = (name: string) => {
  const { id, slug } = departments.find((department) => department.name === name)!;
  return { __typename: 'ActionViewDepartment', departmentId: id, slug };
};

/**
 * The menu image and the avatar use the same picture, named after the department's id.
 */
const departmentsOf = ({ retailer }: Account) =>
  departments.map(({ id, name, slug, sections }) => ({
    id,
    name,
    slug,
    menuImage: picturePath(retailer, `department-${id}`),
    avatarImage: picturePath(retailer, `department-${id}`),
    children: sections,
  }));

/** Puts two products of each department first, so that a carousel shows more than fruit. */
function mixed(list: Model[]): Model[] {
  // A model goes in front if it is the first or second of its own department. The order within
  // both halves stays: fruits A, B and C followed by bread D become A, B, D, C.
  const inFront = list.filter(
    (model) => list.filter(({ department }) => department === model.department).indexOf(model) < 2,
  );
  return [...inFront, ...list.filter((model) => !inFront.includes(model))];
}

function carouselsOf(account: Account, site: Site) {
  // Belongs to one call, so a new request starts with nothing seen. It compares models by
  // identity, which works because the same model objects come back for each carousel.
  const seen = new Set<Model>();
  /** Chooses the products of a carousel. Those that an earlier carousel already has come last. */
  const products = (choose: (model: Model) => boolean) => {
    // Only a stock of exactly 0 excludes a model.
    const chosen = mixed(modelsAt(site).filter((model) => choose(model) && model.stock !== 0));
    const fresh = chosen.filter((model) => !seen.has(model));
    // Models seen before fill the places that fresh ones leave free. With 5 fresh and 15 seen
    // models, the carousel shows the 5 and then 7 of the others.
    const shown = [...fresh, ...chosen.filter((model) => seen.has(model))].slice(0, 12);
    // Marks only what is really shown: models cut off after the twelfth still count as fresh in
    // the next carousel.
    for (const model of shown) seen.add(model);
    return shown.map((model) => productAt(account, site, model));
  };
  // The slug does two jobs: it selects the rule in productPages and is the target of the link, so
  // the carousel and its page follow the same rule.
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
  // Combos neither read nor fill the set of seen models. The id must exist in the data, since
  // comboAt can't work with undefined.
  const combo = (id: string) => ({
    ...comboAt(account, site, findCombo(id)!),
    action: { __typename: 'ActionViewCombo', comboId: id, slug: slugify(findCombo(id)!.name) },
  });
  // The entries are evaluated from top to bottom, and each call of products marks its models as
  // seen. Moving an entry therefore also changes the products of those after it. The club page is
  // only evaluated for a retailer with a club, so otherwise it marks nothing.
  return [
    page('Ofertas da semana', 'ofertas-da-semana'),
    department('Direto da horta', 'Hortifrúti'),
    combo('1'),
    ...(account.retailer.club ? [page('Preço do clube', 'preco-do-clube')] : []),
    combo('2'),
    page('Leve mais, pague menos', 'leve-mais'),
    // this combo doesn't link to a combo, so the app shows only its products
    { ...combo('3'), action: { __typename: 'ActionSearch', search: 'massa' } },
    { ...department('Da nossa padaria', 'Padaria'), action: null },
    page('Toda a loja', 'toda-a-loja'),
  ];
}

/** Sample banners with all types, devices and actions that are possible. */
function bannersOf({ retailer }: Account, site: Site) {
  // The fields in more come last and replace the defaults, such as the device or the media. The
  // key must exist in one of the two banner lists; if it is in both, the tall one wins.
  const banner = (key: string, type: string, action: object | null, more?: object) => {
    const { line, title } = { ...wideBanners, ...tallBanners }[key];
    return {
      name: `${line}: ${title.join(' ')}`.replace('{marca}', retailer.name),
      type,
      device: 'ALL',
      media: { type: 'IMAGE', path: picturePath(retailer, `banner-${key}`) },
      action,
      ...more,
    };
  };
  const search = (text: string, more?: object) => ({ __typename: 'ActionSearch', search: text, ...more });
  const bread = modelNamed('Pão francês');
  const wide = [
    banner('feira', 'HOME', viewDepartment('Hortifrúti')),
    banner('cafe', 'HOME', {
      __typename: 'ActionViewProduct',
      productId: productId(site, bread),
      slug: slugify(bread.name),
    }),
    banner(
      'churrasco',
      'HOME',
      { ...viewDepartment('Açougue'), brandIds: [slugify('Estância')], sortBy: 'LOWER_PRICE' },
      { device: 'MOBILE' },
    ),
    banner('limpeza', 'HOME', viewPage('leve-mais')),
    banner(
      'encarte',
      'HOME',
      { __typename: 'ActionExternalLink', to: '/pages/encarte' },
      { device: 'MOBILE' },
    ),
    banner('encarte', 'HOME', viewPage('ofertas-da-semana'), { device: 'DESKTOP' }),
  ];
  // The ids count the banners that remain after the conditions. The header banner has index 6
  // after the six wide ones, but index 0 in the store without them.
  return [
    ...(site.number === storeWithoutWideBanners ? [] : wide),
    banner('feira', 'HOME_HEADER', viewPage('ofertas-da-semana')),
    banner('cafe', 'HOME_BODY', viewDepartment('Padaria')),
    ...(retailer.club ? [banner('clube-alto', 'HOME_MAIN', viewPage('preco-do-clube'))] : []),
    banner('sorvetes', 'HOME_MAIN', search('sorvete', { sortBy: 'RELEVANCE' })),
    banner('vinhos', 'HOME_MAIN', search('vinho', { minimumPrice: 30, maximumPrice: 90 })),
    banner('pets', 'HOME_MAIN', null),
    banner('entrega', 'HOME_MAIN', { __typename: 'ActionInternalPage', to: '/entrega' }),
    ...(site.number === storeWithLostBanner
      ? [banner('sorvetes', 'HOME_MAIN', search('sorvete'), { media: null })]
      : []),
  ].map((one, index) => ({ id: `${siteIds(site).store}-${index}`, ...one }));
}

/** The content of a store's home. These are functions, so that each part is only made when it is requested. */
export const homeOf = (account: Account, site: Site) => ({
  departments: () => departmentsOf(account),
  banners: () => bannersOf(account, site),
  carousels: () => carouselsOf(account, site),
});
