/**
 * Holds the sample raffles as plain data. Their days are offsets rather than calendar dates,
 * negative for the past, so the same entries keep their place in time whenever they are read. A
 * raffle carries its period, one rule for earning numbers, and prizes that have draw days of their
 * own. The samples cover raffles that are running, one that has yet to begin and one that is over.
 */
interface Prize {
  title: string;
  picture: string;
  /** Days until the draw; negative for a past one. */
  inDays: number;
  /** The draw is over, but the winner isn't known yet. */
  isProcessing?: boolean;
  /** The id of the sample customer who won. */
  winner?: string;
}

export interface Raffle {
  id: string;
  title: string;
  /** The authority's number, which can contain more than digits. */
  registerNumber: string;
  /**
   * A short name, not an address. It can differ from the id: 'primavera' uses 'encarte'.
   */
  banner: string;
  description: string;
  /**
   * Both ends of the period are offsets: 6 and 50 for a raffle yet to begin, -90 and -30 for one
   * that is over. Draws may come after the end, as in 'cafe', which ends at 25 and draws at 30.
   */
  fromDays: number;
  toDays: number;
  rules: {
    /**
     * Decides which optional fields below carry meaning, though the compiler doesn't enforce it.
     * Among the samples, only BY_COUPON_TOTAL_VALUE goes without products, and only the
     * accelerator type has an acceleration.
     */
    type:
      | 'BY_COUPON_TOTAL_VALUE'
      | 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT'
      | 'BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT'
      | 'BY_SELECTED_ITEMS_QUANTITY'
      | 'BY_SELECTED_ITEMS_VALUE';
    /**
     * The unit follows the type: with BY_SELECTED_ITEMS_QUANTITY it is a count, as the 3 in
     * 'cafe', whose description asks for three products.
     */
    value: number;
    /**
     * Names as plain text, not ids, so a misspelled one still compiles.
     */
    products?: string[];
    acceleration?: { operation: 'ADD' | 'MULTIPLY'; value: number };
  };
  prizes: Prize[];
  /**
   * Can be 0, as in 'cafe', even though a purchase there has 1 in numbersPerPurchase.
   */
  mostNumbers: number;
  numbersPerPurchase: number;
}

/**
 * The first raffle has a prize in each state: drawn at -6, in processing at -1, due today at 0,
 * and still to come at 15 and 45.
 */
export const raffles: Raffle[] = [
  {
    id: 'verao',
    title: 'Sorteio de verão',
    registerNumber: '4028615',
    banner: 'sorteio',
    description:
      'Neste verão, cada compra no clube vale números da sorte. Informe o CPF no caixa e acompanhe seus cupons por aqui. São cinco sorteios pela Loteria Federal, de uma bicicleta a um ano de feira de graça. Quanto mais cedo você participa, a mais sorteios concorre.',
    fromDays: -20,
    toDays: 40,
    rules: {
      type: 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT',
      value: 50,
      products: ['Suco de laranja integral', 'Sorvete de creme', 'Cerveja lager', 'Água de coco', 'Melancia'],
      acceleration: { operation: 'ADD', value: 2 },
    },
    prizes: [
      { title: 'Bicicleta urbana', picture: '🚲', inDays: -6, winner: 'maria' },
      { title: 'Fone de ouvido', picture: '🎧', inDays: -1, isProcessing: true },
      { title: 'Televisão de 55 polegadas', picture: '📺', inDays: 0 },
      { title: 'Viagem à praia', picture: '🏖️', inDays: 15 },
      { title: 'Um ano de feira', picture: '🛒', inDays: 45 },
    ],
    mostNumbers: 100,
    numbersPerPurchase: 10,
  },
  {
    id: 'cafe',
    title: 'Café da manhã premiado',
    registerNumber: '04.031177/2026',
    banner: 'cafe',
    description: 'Leve três produtos da padaria e concorra a uma cafeteira.',
    fromDays: -5,
    toDays: 25,
    rules: {
      type: 'BY_SELECTED_ITEMS_QUANTITY',
      value: 3,
      products: [
        'Croissant de manteiga',
        'Pão de forma integral',
        'Bolo de cenoura',
        'Café torrado Serra Clara',
      ],
    },
    prizes: [{ title: 'Cafeteira automática', picture: '☕', inDays: 30 }],
    mostNumbers: 0,
    numbersPerPurchase: 1,
  },
  {
    id: 'churrasco',
    title: 'Churrasco em dobro',
    registerNumber: '4031902',
    banner: 'churrasco',
    description: 'Leve um produto participante e concorra a uma churrasqueira e a carne para o ano todo.',
    fromDays: -12,
    toDays: 18,
    rules: {
      type: 'BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT',
      value: 80,
      products: ['Picanha Estância', 'Linguiça toscana', 'Cerveja lager'],
    },
    prizes: [{ title: 'Churrasqueira a gás', picture: '🔥', inDays: 20 }],
    mostNumbers: 20,
    numbersPerPurchase: 1,
  },
  {
    id: 'limpeza',
    title: 'Casa limpa premiada',
    registerNumber: '4033480',
    banner: 'limpeza',
    description: 'A partir da semana que vem, produtos de limpeza dão números da sorte.',
    fromDays: 6,
    toDays: 50,
    rules: {
      type: 'BY_SELECTED_ITEMS_VALUE',
      value: 30,
      products: ['Papel higiênico', 'Detergente', 'Sabão em pó'],
    },
    prizes: [
      { title: 'Lavadora de roupas', picture: '🧺', inDays: 55 },
      { title: 'Aspirador robô', picture: '🤖', inDays: 55 },
    ],
    mostNumbers: 30,
    numbersPerPurchase: 3,
  },
  {
    id: 'primavera',
    title: 'Primavera em casa',
    registerNumber: '4019983',
    banner: 'encarte',
    description: 'O sorteio já terminou. Obrigado por participar!',
    fromDays: -90,
    toDays: -30,
    rules: { type: 'BY_COUPON_TOTAL_VALUE', value: 100 },
    prizes: [
      { title: 'Vale-compras de R$ 500', picture: '🎁', inDays: -25, winner: 'joao' },
      { title: 'Televisão de 50 polegadas', picture: '📺', inDays: -25, winner: 'ana' },
    ],
    mostNumbers: 50,
    numbersPerPurchase: 5,
  },
];
