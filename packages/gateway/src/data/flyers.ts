/*
 * Defines the promotional flyers, each with a drawn cover and pages of products under a heading.
 * The covers are written by hand, while the pages are filled from the models by department, so a
 * change to a product's offer or department can change the pages. This happens once, when the
 * module loads; a model altered later isn't sorted in again.
 */
import type { Banner } from './banners';
import { models, type Model } from './models';

interface Flyer {
  id: string;
  title: string;
  description: string;
  cover: Banner;
  /** The pages after the cover, each with a heading and products. */
  pages: { heading: string; models: Model[] }[];
}

/**
 * Takes the first nine matches in the order of `models`, not in that of the arguments, so an early
 * department can fill a page that names several. With fewer matches the page is shorter, or even
 * empty. Products with only a `club` offer are left out, since `now` has to be set.
 */
const onSaleIn = (...departments: string[]) =>
  models
    .filter(({ now, department }) => now !== undefined && departments.includes(department.name))
    .slice(0, 9);

/**
 * A product may appear in several flyers: "Açougue", for example, feeds both "semana" and
 * "churrasco".
 */
export const flyers: Flyer[] = [
  {
    id: 'semana',
    title: 'Ofertas da semana',
    description: 'Encarte da semana',
    cover: {
      line: 'Toda quarta-feira',
      title: ['Feira', 'fresquinha'],
      pill: 'até 30% off',
      ink: 'mint',
      foods: [
        ['🥦', 24, 268, 120, -10],
        ['🍅', 136, 270, 132],
        ['🌽', 262, 262, 110, 12],
        ['🥬', 232, 372, 136, 8],
        ['🍌', 118, 408, 124, -12],
        ['🥕', 20, 396, 108, -8],
      ],
    },
    pages: [
      { heading: 'Direto da horta', models: onSaleIn('Hortifrúti', 'Padaria') },
      { heading: 'Carnes e frios', models: onSaleIn('Açougue', 'Frios', 'Congelados') },
      { heading: 'Para a despensa', models: onSaleIn('Mercearia', 'Doces') },
    ],
  },
  {
    id: 'casa',
    title: 'Casa e família',
    description: 'Mês da casa limpa',
    cover: {
      line: 'Mês da limpeza',
      title: ['Casa', 'brilhando'],
      pill: 'leve 3, pague 2',
      ink: 'sky',
      foods: [
        ['🧴', 44, 268, 132, -8],
        ['🧼', 196, 286, 150, 10],
        ['🧽', 66, 410, 116, -6],
        ['🧻', 228, 424, 108, 6],
      ],
    },
    pages: [
      { heading: 'Limpeza', models: onSaleIn('Limpeza', 'Higiene') },
      { heading: 'Bebê e pet', models: onSaleIn('Bebê', 'Pet') },
    ],
  },
  {
    id: 'festas',
    title: 'Festas',
    description: 'Festas de fim de ano na sua mesa',
    cover: {
      line: '{marca} apresenta',
      title: ['Festa na', 'sua mesa'],
      pill: 'até 31 de dezembro',
      ink: 'wine',
      foods: [
        ['🍾', 28, 262, 130, -10],
        ['🍗', 144, 286, 150, 6],
        ['🍇', 270, 350, 104, 10],
        ['🍒', 50, 420, 100],
        ['🎂', 180, 436, 106],
      ],
    },
    pages: [{ heading: 'Para brindar', models: onSaleIn('Bebidas', 'Doces') }],
  },
  {
    id: 'churrasco',
    title: 'Churrasco',
    description: 'Churrasco de verão',
    cover: {
      line: 'Fim de semana',
      title: ['Churrasco', 'de verão'],
      pill: 'carnes e cervejas',
      ink: 'night',
      foods: [
        ['🥩', 28, 270, 160, -8],
        ['🍺', 214, 266, 136, 8],
        ['🧅', 66, 430, 100],
        ['🌭', 200, 410, 124, -10],
      ],
    },
    pages: [{ heading: 'Para a brasa', models: onSaleIn('Açougue', 'Bebidas') }],
  },
];
