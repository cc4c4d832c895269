export type Basket = [name: string, quantity: number][];

/** Typical purchases. */
export const baskets: Basket[] = [
  [
    ['Queijo minas frescal', 2],
    ['Banana-prata orgânica', 1.2],
    ['Leite integral', 6],
    ['Morango bandeja', 1],
  ],
  [
    ['Arroz branco', 1],
    ['Feijão-carioca', 3],
    ['Café torrado', 1],
    ['Tomate italiano', 0.75],
    ['Papel higiênico', 1],
  ],
  [
    ['Picanha Estância', 1.25],
    ['Cerveja lager', 12],
    ['Linguiça toscana', 1],
  ],
  [
    ['Croissant de manteiga', 4],
    ['Suco de laranja integral', 1],
    ['Iogurte natural', 4],
    ['Maçã gala', 0.95],
  ],
];

/** Typical purchases in the shops themselves. */
export const tillBaskets: Basket[] = [
  ...baskets,
  // no product here is on sale
  [
    ['Pão francês', 0.4],
    ['Cebola', 0.5],
    ['Sal refinado', 1],
  ],
  // shopping for a whole month
  [
    ['Arroz branco', 2],
    ['Feijão-preto', 2],
    ['Açúcar refinado', 2],
    ['Farinha de trigo', 1],
    ['Espaguete', 3],
    ['Molho de tomate', 4],
    ['Azeite extravirgem', 1],
    ['Óleo de soja', 2],
    ['Café torrado', 2],
    ['Leite integral', 12],
    ['Manteiga com sal', 1],
    ['Ovos brancos', 1],
    ['Peito de frango', 1.5],
    ['Sabão em pó', 1],
    ['Detergente neutro', 3],
    ['Papel higiênico', 1],
  ],
];

/** A cart that was left for weeks: the products, quantities, and prices of that time. */
export const forgottenBasket: [name: string, quantity: number, price: number][] = [
  ['Queijo minas frescal', 1, 29.9],
  ['Girassol em vaso', 5, 22.9],
  ['Manjericão maço', 1, 4.49],
  ['Arroz branco', 1, 24.9],
];
