import { slugify } from '../../../app/src/utils/text';
import type { Account } from '../account';
import { departments, type Model } from '../data/models';
import { pageDepartment, productPages } from '../data/productPages';
import type { Site } from '../data/stores';
import { picturePath } from '../pictures';
import { siteIds } from '../sites';
import { comboAt, findCombo } from './combos';
import { modelsAt, productAt } from './shelf';

const viewPage = (slug: string) => ({
  __typename: 'ActionViewDepartment',
  departmentId: pageDepartment,
  slug,
});
const viewDepartment = (name: string) => {
  const { id, slug } = departments.find((department) => department.name === name)!;
  return { __typename: 'ActionViewDepartment', departmentId: id, slug };
};

const departmentsOf = ({ retailer }: Account) =>
  departments.map(({ id, name, slug, sections }) => ({
    id,
    name,
    slug,
    menuImage: picturePath(retailer, `department-${id}`),
    avatarImage: picturePath(retailer, `department-${id}`),
    children: sections,
  }));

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

/** What a store shows on its home, made only when it is asked for. */
export const homeOf = (account: Account, site: Site) => ({
  departments: () => departmentsOf(account),
  banners: () => bannersOf(account, site),
  carousels: () => carouselsOf(account, site),
});
