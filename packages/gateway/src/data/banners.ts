/*
 * Holds the wording, colours and emoji from which pictures are drawn, in one record per picture
 * size. Other data refers to a picture by its key: `clubBanners` names entries of `wideBanners`,
 * and a combo's `picture` names one of `comboPictures`. Those references are plain strings, so the
 * type check doesn't notice when a key is renamed here. A banner picks its colours through `ink`,
 * which is looked up in `inks`. Flyer covers have the same `Banner` shape, but are written out in
 * the flyers themselves.
 */
import type { Food } from '../pictures/svg';

/**
 * `inks` must have an entry for each of these names, so a name added here without its three
 * colours fails the type check. "wine" and "night" have dark grounds and therefore white text; in
 * this data only flyer covers use them.
 */
type Ink = 'butter' | 'rose' | 'sky' | 'mint' | 'pink' | 'lilac' | 'wine' | 'night';

export interface Banner {
  /**
   * May contain "{marca}", as in "Clube {marca}", so that one banner serves every retailer.
   */
  line: string;
  /**
   * The title, already broken into lines: "Tudo fresco," and "do pomar" are two entries of one
   * sentence.
   */
  title: string[];
  /**
   * Left out on the tall banners, so code that draws a banner has to cope without it.
   */
  pill?: string;
  ink: Ink;
  /**
   * Each entry is an emoji with three numbers and sometimes a fourth. The numbers suit one picture
   * size: those of flyer covers go beyond 400, while a wide banner is only 131 high. A list
   * therefore can't be moved to another kind of banner unchanged.
   */
  foods: Food[];
}

/** For each style: the background, a darker circle on it, and the text. */
export const inks: Record<Ink, [ground: string, circle: string, text: string]> = {
  butter: ['#FFE3A3', '#FFD06B', '#2B1C00'],
  rose: ['#FBD9D3', '#F6BDB2', '#5A1A10'],
  sky: ['#D7ECFA', '#B9DDF4', '#123A57'],
  mint: ['#DDF1E2', '#BFE5C9', '#0A5235'],
  pink: ['#F6D3DB', '#EFB6C3', '#5C1226'],
  lilac: ['#E6E0F8', '#CFC4F0', '#33215E'],
  wine: ['#8E1327', '#B3203A', '#FFFFFF'],
  night: ['#2A2138', '#3F3354', '#FFFFFF'],
};

/** Banners of 331 × 131. "{marca}" stands for the retailer's name. */
export const wideBanners: Record<string, Banner> = {
  feira: {
    line: 'Quarta da feira',
    title: ['Tudo fresco,', 'do pomar'],
    pill: 'até 30% off',
    ink: 'butter',
    foods: [
      ['🍍', 196, 4, 84, -8],
      ['🍓', 174, 72, 50, -14],
      ['🍊', 222, 62, 66],
      ['🥑', 268, 34, 66, 14],
    ],
  },
  cafe: {
    line: 'Café da manhã',
    title: ['Pão quentinho', 'às 7h e às 16h'],
    pill: 'todo dia',
    ink: 'sky',
    foods: [
      ['🥐', 196, 18, 84, -8],
      ['☕', 256, 52, 70],
    ],
  },
  churrasco: {
    line: 'Churrasco',
    title: ['O fim de semana', 'começa aqui'],
    pill: 'picanha em oferta',
    ink: 'rose',
    foods: [
      ['🥩', 210, 14, 90],
      ['🍺', 262, 58, 62, 8],
    ],
  },
  limpeza: {
    line: 'Casa limpa',
    title: ['Cheirinho de', 'roupa lavada'],
    pill: 'leve mais, pague menos',
    ink: 'lilac',
    foods: [
      ['🧺', 206, 16, 84],
      ['🧴', 272, 50, 58, 10],
    ],
  },
  cashback: {
    line: 'Clube {marca}',
    title: ['Seu cashback', 'voltou maior'],
    pill: '7,5% em frutas',
    ink: 'mint',
    foods: [
      ['🥭', 188, 44, 78, -10],
      ['🍇', 234, 6, 72],
      ['🍋', 262, 66, 60, 8],
    ],
  },
  encarte: {
    line: 'Encarte da semana',
    title: ['Ofertas novas', 'toda quinta'],
    pill: 'veja agora',
    ink: 'pink',
    foods: [
      ['🧀', 196, 22, 76, -6],
      ['🍷', 252, 40, 74, 6],
    ],
  },
  cadastro: {
    line: 'Seus dados',
    title: ['Ganhe um mimo', 'no aniversário'],
    pill: 'complete o cadastro',
    ink: 'pink',
    foods: [
      ['🎂', 208, 16, 86],
      ['🎈', 276, 58, 56, 10],
    ],
  },
  parceira: {
    line: 'Loja parceira',
    title: ['Para a casa', 'toda'],
    pill: 'entrega no país todo',
    ink: 'lilac',
    foods: [
      ['🛋️', 200, 18, 92],
      ['💡', 276, 62, 54, 8],
    ],
  },
  sorteio: {
    line: 'Sorteio de verão',
    title: ['Sua compra vale', 'uma bicicleta'],
    pill: 'participe',
    ink: 'sky',
    foods: [
      ['🚲', 196, 26, 104],
      ['🎁', 268, 70, 50, 8],
    ],
  },
};

/** Banners of 170 × 280. */
export const tallBanners: Record<string, Banner> = {
  'clube-alto': {
    line: 'Clube {marca}',
    title: ['Cashback em', 'toda a feira'],
    ink: 'mint',
    foods: [['🥬', 44, 140, 150]],
  },
  sorvetes: {
    line: 'Sorvetes',
    title: ['Dois sabores,', 'um preço'],
    ink: 'butter',
    foods: [['🍨', 44, 146, 140]],
  },
  vinhos: {
    line: 'Vinhos',
    title: ['Leve 3,', 'pague menos'],
    ink: 'pink',
    foods: [['🍷', 44, 146, 140]],
  },
  entrega: {
    line: 'Entrega',
    title: ['Você marca', 'o horário'],
    ink: 'lilac',
    foods: [['🛵', 30, 140, 140]],
  },
  pets: {
    line: 'Pet',
    title: ['Ração em', 'casa hoje'],
    ink: 'sky',
    foods: [['🐶', 40, 144, 136]],
  },
};

/** Pictures of combos, 210 × 222. The app writes the price on them. */
export const comboPictures: Record<string, { ground: string; foods: Food[] }> = {
  'combo-cafe': {
    ground: '#3DB57C',
    foods: [
      ['🥐', 8, 14, 112],
      ['☕', 104, 58, 104],
      ['🧈', 20, 104, 88],
    ],
  },
  'combo-churrasco': {
    ground: '#D96A4A',
    foods: [
      ['🥩', 10, 18, 116],
      ['🌭', 106, 56, 96, 10],
      ['🍺', 26, 112, 84],
    ],
  },
  'combo-massa': {
    ground: '#E0A03A',
    foods: [
      ['🍝', 12, 16, 116],
      ['🍷', 116, 50, 84],
      ['🧀', 26, 116, 78],
    ],
  },
};
