/*
 * Builds the list of club offers at load time from three tables of short rows. Each row names its
 * product by the first words of the product's name, `offersOf` looks that product up with
 * `modelNamed`, and the table decides whether the offer is personalized or has to be activated. A
 * row whose words match no product makes the import of this module throw, so a renamed product has
 * to be renamed here as well.
 */
import { modelNamed, type Model } from './models';

/** What a club offer gives, and its limits. */
interface OfferTerms {
  /** Discount in percent. */
  off?: number;
  /**
   * Goes together with `pay` in the "takepay" rows: with take 3 and pay 2, three soaps at 3.49
   * cost 6.98 instead of 10.47.
   */
  take?: number;
  pay?: number;
  /** Extra points in percent. */
  points?: number;
  /**
   * A percentage, which may have a fraction such as 7.5. The "cashback_absolute" rows use
   * `cashbackAmount` instead, a fixed sum.
   */
  cashbackPercentage?: number;
  cashbackAmount?: number;
  minimum?: number;
  maximum?: number;
  /** Days until it ends. */
  days?: number;
  /** Fields that the retailer has left empty. */
  lacks?: ('price' | 'picture' | 'lastDay')[];
  /** The offer is still listed, but all its uses are taken. */
  isUsedUp?: boolean;
}

type OfferKind =
  | 'general'
  | 'percentage'
  | 'takepay'
  | 'points'
  | 'cashback_percentage'
  | 'cashback_absolute'
  | 'combo';

export interface Offer extends OfferTerms {
  id: string;
  kind: OfferKind;
  name: string;
  price: number;
  picture: string;
  model: Model;
  /** Only for one customer, chosen by what they buy. */
  personalized: boolean;
  /** Only valid after the customer has activated it. */
  activatable: boolean;
}

/**
 * The last two places replace the product's own name and regular price. Only the combo uses them,
 * because it is sold as a set under one product's picture.
 */
type Row = [product: string, kind: OfferKind, terms: OfferTerms, name?: string, price?: number];

const forEverybody: Row[] = [
  ['Morango bandeja', 'general', { off: 20, minimum: 2, days: 3 }],
  ['Sabonete de aveia', 'takepay', { take: 3, pay: 2 }],
  ['Vinho tinto seco', 'cashback_percentage', { cashbackPercentage: 7.5 }],
  ['Café torrado Serra Clara', 'percentage', { off: 15, maximum: 4 }],
  ['Leite integral', 'takepay', { take: 12, pay: 10 }],
  ['Queijo minas frescal', 'general', { off: 18 }],
  ['Picanha Estância', 'general', { off: 12, maximum: 3, days: 4 }],
  ['Azeite extravirgem', 'cashback_absolute', { cashbackAmount: 5 }],
  ['Papel higiênico', 'general', { off: 25, maximum: 6 }],
  ['Cerveja lager', 'takepay', { take: 6, pay: 5 }],
  ['Ração para cães adultos', 'points', { points: 10, lacks: ['price'] }],
  ['Maçã gala', 'percentage', { off: 20 }],
  ['Fralda Nuvem tamanho M', 'general', { off: 22, maximum: 4 }],
  ['Espumante brut', 'cashback_percentage', { cashbackPercentage: 10 }],
  ['Sabão em pó', 'general', { off: 17, lacks: ['lastDay'] }],
  ['Iogurte natural', 'takepay', { take: 4, pay: 3, days: 2 }],
  ['Filé de tilápia', 'general', { off: 15 }],
  ['Tomate italiano', 'general', { off: 10, days: 2 }],
  ['Espaguete Dona Tereza', 'takepay', { take: 5, pay: 4 }],
  ['Xampu Bem Cuidar', 'points', { points: 5, lacks: ['picture'] }],
  ['Sorvete de creme', 'general', { off: 20 }],
  ['Bolo de cenoura', 'percentage', { off: 30, days: 1 }],
  ['Arroz branco', 'general', { off: 14, maximum: 5 }],
  ['Suco de uva integral', 'cashback_percentage', { cashbackPercentage: 5 }],
  ['Mix de castanhas', 'cashback_absolute', { cashbackAmount: 4, maximum: 1 }],
];

const forOne: Row[] = [
  ['Manga palmer', 'general', { off: 25, maximum: 3, days: 3 }],
  ['Café em cápsulas', 'general', { off: 24 }],
  ['Pão de queijo', 'general', { off: 20 }],
  ['Chocolate ao leite', 'general', { off: 30, maximum: 2 }],
  ['Banana-prata', 'general', { off: 15 }],
  ['Ovos caipiras', 'general', { off: 18, maximum: 2 }],
  ['Manteiga com sal', 'general', { off: 22 }],
];

const toActivate: Row[] = [
  ['Chocolate 70% cacau', 'general', { off: 25 }],
  ['Mel silvestre', 'points', { points: 3 }],
  ['Baguete rústica', 'combo', {}, 'Pão, queijo e vinho', 32.9],
  ['Granola tradicional', 'general', { off: 20, maximum: 2, isUsedUp: true }],
  ['Detergente neutro', 'takepay', { take: 6, pay: 4 }],
  ['Posta de salmão', 'cashback_percentage', { cashbackPercentage: 8 }],
  ['Hidratante corporal', 'percentage', { off: 35 }],
];

/**
 * The id counts the rows of one group from 1, as in "clube-1", so a row put in the middle changes
 * the ids of all rows after it. Add new rows at the end to keep the ids stable. The price is the
 * regular one, not the sale price: Queijo minas frescal gets 38.9, although its `now` is 32.9.
 * Fields listed in `lacks` are still filled in here, so whoever reads an offer has to look at
 * `lacks` first.
 */
const offersOf = (group: string, rows: Row[], traits: Pick<Offer, 'personalized' | 'activatable'>): Offer[] =>
  rows.map(([product, kind, terms, name, price], index) => {
    const model = modelNamed(product);
    return {
      ...terms,
      ...traits,
      id: `${group}-${index + 1}`,
      kind,
      name: name ?? product,
      price: price ?? model.price,
      picture: model.picture,
      model,
    };
  });

export const offers: Offer[] = [
  ...offersOf('clube', forEverybody, { personalized: false, activatable: false }),
  ...offersOf('voce', forOne, { personalized: true, activatable: false }),
  ...offersOf('ative', toActivate, { personalized: false, activatable: true }),
];
