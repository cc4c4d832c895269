/*
 * Holds the product tables of two departments, the chilled and the frozen one, as plain data
 * without logic. `models.ts` reads each row by position, so the order of values in a row matters,
 * and optional properties go into the object at its end. The keys of `sections` are the names that
 * customers see, and their order decides the section ids.
 */
import type { Department } from './row';

/**
 * Cheese and cold cuts with the pack "kg" are priced per kilogram and start at 0.2 kg with steps
 * of 0.1: the sliced muçarela at 54.9 costs 10.98 for the first 0.2 kg. Tiers stand in rising
 * order of quantity: up to 5 litres of milk 100 cost 5.49 each, 6 to 11 cost 4.99, and from 12 on
 * 4.79. In a `club` such as [24.9, 0, 2] the 0 only fills the place of the minimum, so that the
 * maximum of 2 can follow.
 */
export const frios: Department = {
  name: 'Frios',
  picture: '🧀',
  sections: {
    Queijos: [
      [92, 'Queijo minas frescal Serra Clara', '🧀', 38.9, 'un', { now: 32.9, cut: 'half', expires: 8 }],
      [93, 'Queijo muçarela fatiado', '🧀', 54.9, 'kg', { weight: [0.2, 0.1], cut: 'slices' }],
      [94, 'Queijo prato Serra Clara', '🧀', 52.9, 'kg', { weight: [0.2, 0.1] }],
      [95, 'Parmesão ralado Serra Clara 50 g', '🧀', 8.9, 'un'],
      [96, 'Ricota fresca Serra Clara 400 g', '🧀', 17.9, 'un', { expires: 4 }],
      [97, 'Queijo coalho para churrasco', '🍡', 29.9, '7 un.', { club: [24.9, 0, 2] }],
      [98, 'Queijo brie Serra Clara 125 g', '🧀', 26.9, 'un', { club: [22.9] }],
      [99, 'Fondue de queijo 400 g', '🫕', 39.9, 'un'],
    ],
    'Leites e iogurtes': [
      [
        100,
        'Leite integral Serra Clara 1 litro',
        '🥛',
        5.49,
        '1 L',
        {
          tiers: [
            [6, 4.99],
            [12, 4.79],
          ],
        },
      ],
      [101, 'Leite desnatado Serra Clara 1 litro', '🥛', 5.49, '1 L', { tiers: [[6, 4.99]] }],
      [102, 'Leite semidesnatado Serra Clara 1 litro', '🥛', 5.49, '1 L'],
      [103, 'Leite fermentado Serra Clara', '🧃', 7.9, '6 un.'],
      [104, 'Iogurte natural Serra Clara 170 g', '🥣', 3.79, 'un', { tiers: [[4, 3.29]], expires: 9 }],
      [105, 'Iogurte grego de frutas vermelhas 100 g', '🍨', 4.49, 'un', { expires: 5 }],
      [106, 'Bebida láctea de morango 1 litro', '🧋', 7.99, '1 L'],
      [107, 'Creme de leite Serra Clara 200 g', '🥛', 3.99, 'un'],
    ],
    'Manteigas e ovos': [
      [108, 'Manteiga com sal Serra Clara 200 g', '🧈', 13.9, 'un', { now: 11.9 }],
      [109, 'Margarina cremosa 500 g', '🧈', 8.49, 'un'],
      [110, 'Requeijão cremoso Serra Clara 200 g', '🫙', 8.9, 'un', { club: [7.49, 2] }],
      [111, 'Ovos caipiras Granja do Vale', '🥚', 14.9, '12 un.'],
      [112, 'Ovos brancos grandes Granja do Vale', '🥚', 21.9, '30 un.', { now: 18.9, limit: 3 }],
    ],
    Embutidos: [
      [113, 'Presunto cozido fatiado', '🥓', 39.9, 'kg', { weight: [0.2, 0.1] }],
      [114, 'Peito de peru fatiado', '🥓', 59.9, 'kg', { weight: [0.2, 0.1] }],
      [115, 'Salame italiano Estância 100 g', '🍖', 14.9, 'un'],
      [116, 'Mortadela defumada Estância 400 g', '🥓', 13.9, 'un'],
      [117, 'Salsicha hot dog Estância 500 g', '🌭', 10.9, 'un'],
    ],
  },
};

/**
 * This table stands ninth in `models.ts`, well after Frios, so its sections get the ids 901 to
 * 903. A tier price is for one piece: one pizza costs 18.9, two cost 2 × 16.9 = 33.8. The club
 * price of the pão de queijo holds for up to 3 packs. The offers find "Sorvete de creme" by the
 * start of its name, so those words have to stay in front.
 */
export const congelados: Department = {
  name: 'Congelados',
  picture: '🍨',
  sections: {
    Sorvetes: [
      [234, 'Sorvete de creme Vila Doce 1,5 litro', '🍨', 29.9, '1,5 L', { now: 24.9 }],
      [235, 'Sorvete de chocolate Vila Doce 1,5 litro', '🍨', 29.9, '1,5 L', { now: 24.9 }],
      [236, 'Casquinha sabor baunilha', '🍦', 6.9, 'un'],
      [237, 'Raspadinha de frutas', '🍧', 8.9, 'un'],
      [238, 'Picolé de frutas Vila Doce', '🍡', 14.9, '6 un.'],
      [239, 'Gelo em cubos 3 kg', '🧊', 9.9, '3 kg', { pickUpOnly: true }],
    ],
    'Pratos prontos': [
      [240, 'Pizza de calabresa Dona Tereza 440 g', '🍕', 18.9, 'un', { tiers: [[2, 16.9]] }],
      [241, 'Lasanha à bolonhesa Dona Tereza 600 g', '🍝', 19.9, 'un'],
      [242, 'Pão de queijo Dona Tereza 1 kg', '🧆', 24.9, '1 kg', { club: [19.9, 0, 3] }],
      [243, 'Escondidinho de carne-seca 350 g', '🥘', 17.9, 'un'],
      [244, 'Guioza de legumes 300 g', '🥟', 22.9, 'un'],
      [245, 'Feijoada pronta Dona Tereza 500 g', '🍲', 26.9, 'un'],
      [246, 'Nhoque de batata Dona Tereza 500 g', '🥔', 14.9, 'un', { now: 11.9 }],
      [247, 'Tacos de carne 300 g', '🌮', 23.9, 'un'],
      [248, 'Empanado de frango Granja do Vale 300 g', '🍤', 12.9, 'un'],
    ],
    'Vegetais e frutas': [
      [249, 'Batata pré-frita palito 1,1 kg', '🍟', 22.9, '1,1 kg', { now: 18.9 }],
      [250, 'Ervilha congelada 300 g', '🫛', 8.9, 'un'],
      [251, 'Brócolis congelado 300 g', '🥦', 11.9, 'un'],
      [252, 'Frutas vermelhas congeladas 400 g', '🫐', 24.9, 'un'],
      [253, 'Polpa de manga 400 g', '🥭', 12.9, '4 un.'],
    ],
  },
};
