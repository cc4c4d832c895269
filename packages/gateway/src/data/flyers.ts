import { models, type Model } from './models';

interface Flyer {
  id: string;
  title: string;
  description: string;
  /** Each page: its heading and what it shows. */
  pages: { heading: string; models: Model[] }[];
}

const onSaleIn = (...departments: string[]) =>
  models
    .filter(({ now, department }) => now !== undefined && departments.includes(department.name))
    .slice(0, 9);

export const flyers: Flyer[] = [
  {
    id: 'semana',
    title: 'Ofertas da semana',
    description: 'Encarte da semana',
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
    pages: [
      { heading: 'Limpeza', models: onSaleIn('Limpeza', 'Higiene') },
      { heading: 'Bebê e pet', models: onSaleIn('Bebê', 'Pet') },
    ],
  },
  {
    id: 'festas',
    title: 'Festas',
    description: 'Festas de fim de ano na sua mesa',
    pages: [{ heading: 'Para brindar', models: onSaleIn('Bebidas', 'Doces') }],
  },
];
