/*
 * Defines ready-made bundles of products, each with a text in HTML and a list of products with
 * quantities. Products are written by name and looked up while the module loads, so a combo
 * already holds the models and not just their names.
 */
import { modelNamed } from './models';

/**
 * The name has to match one in the models, so renaming a product there means changing it here too.
 * Quantities may be fractions, such as 1.5 of picanha.
 */
const item = (name: string, quantity: number) => ({ model: modelNamed(name), quantity });

/**
 * `picture` is a key of `comboPictures`, or null.
 */
export const combos = [
  {
    id: '1',
    name: 'Cesta do café da manhã',
    picture: 'combo-cafe',
    description:
      '<p>Tudo para uma mesa de café para quatro pessoas.</p><p>Troque as quantidades como quiser.</p>',
    items: [
      item('Leite integral Serra Clara', 2),
      item('Pão de forma integral', 1),
      item('Ovos caipiras', 1),
      item('Manteiga com sal', 1),
      item('Café torrado Serra Clara', 1),
    ],
  },
  {
    id: '2',
    name: 'Churrasco para seis',
    picture: 'combo-churrasco',
    description: '<p>Carnes, acompanhamentos e o gelo do sábado. Serve seis pessoas com folga.</p>',
    items: [
      item('Picanha Estância', 1.5),
      item('Linguiça toscana', 1),
      item('Queijo coalho', 1),
      item('Cerveja lager', 12),
    ],
  },
  {
    id: '3',
    name: 'Noite da massa',
    picture: 'combo-massa',
    description: '<p>Um jantar italiano em vinte minutos.</p>',
    items: [
      item('Espaguete Dona Tereza', 2),
      item('Molho de tomate Dona Tereza', 2),
      item('Parmesão ralado', 1),
      item('Vinho tinto seco', 1),
    ],
  },
  {
    // new, still without picture and description
    id: '4',
    name: 'Faxina da semana',
    picture: null,
    description: '',
    items: [
      item('Sabão em pó Casa Alva', 1),
      item('Detergente neutro Casa Alva', 2),
      item('Esponja multiúso', 1),
    ],
  },
];
