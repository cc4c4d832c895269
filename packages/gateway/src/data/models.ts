/*
 * Turns the department tables into one flat list of products when the module loads. The tables
 * first become `departments`, with ids and slugs, and those become `models`, which `modelNamed`
 * searches by the start of a name. Ids of departments and sections come from their position, so
 * moving a table changes them, while a product keeps the id written in its row.
 */
import { slugify } from '~/utils/text';
import { congelados, frios } from './products/chilled';
import { bebidas, doces } from './products/drinks';
import { acougue, hortifruti, padaria } from './products/fresh';
import { higiene, limpeza, pet } from './products/home';
import { bebe, mercearia } from './products/pantry';
import type { Department, More } from './products/row';

interface Group {
  id: string;
  name: string;
  slug: string;
}

/** A product as it is in all stores. Each store has its own price and stock. */
export interface Model extends More {
  id: string;
  name: string;
  picture: string;
  price: number;
  pack: string;
  brand: string | null;
  /** The number of the barcode on the package. */
  barcode: string;
  department: Group;
  section: Group;
}

const tables: Department[] = [
  hortifruti,
  padaria,
  acougue,
  frios,
  bebidas,
  mercearia,
  doces,
  limpeza,
  congelados,
  higiene,
  bebe,
  pet,
];

/** Brands that appear in the names of their products. */
export const brands = [
  'Amigo Fiel',
  'Bem Cuidar',
  'Boa Colheita',
  'Casa Alva',
  'Dona Tereza',
  'Estância',
  'Fornada',
  'Frescor',
  'Granja do Vale',
  'Mar Aberto',
  'Nuvem',
  'Quinta do Sol',
  'Serra Clara',
  'Vila Doce',
];

/** An EAN-13 code: Brazil's prefix, a number and a check digit. */
function barcodeOf(number: number): string {
  const digits = `789${String(number).padStart(9, '0')}`;
  // Digits at odd indexes count three times. Number 92 gives 789000000092 with a sum of 55, so the
  // check digit is 5. The last `% 10` turns a 10 into 0 when the sum ends in 0.
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (index % 2 ? 3 : 1), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

const group = (id: number, name: string): Group => ({ id: String(id), name, slug: slugify(name) });

/**
 * Frios is the fourth table, so its id is 4 and its four sections get 401 to 404.
 */
export const departments = tables.map(({ name, picture, sections }, index) => ({
  ...group(index + 1, name),
  picture,
  sections: Object.entries(sections).map(([sectionName, rows], place) => ({
    ...group((index + 1) * 100 + place + 1, sectionName),
    rows,
  })),
}));

/**
 * The brand is the first one in `brands` that the name contains, with the same capitals and
 * accents, or null.
 */
export const models: Model[] = departments
  .flatMap((department) =>
    department.sections.flatMap((section) => section.rows.map((row) => ({ department, section, row }))),
  )
  .map(({ department, section, row: [id, name, picture, price, pack, more] }) => ({
    ...more,
    id: String(id),
    name,
    picture,
    price,
    pack,
    brand: brands.find((brand) => name.includes(brand)) ?? null,
    barcode: barcodeOf(more?.sharesBarcodeOf ?? id),
    department,
    section,
  }));

/**
 * Several names can start the same way; the first in table order wins.
 */
export function modelNamed(name: string): Model {
  const model = models.find((one) => one.name.startsWith(name));
  if (!model) throw new Error(`No product is called "${name}"`);
  return model;
}
