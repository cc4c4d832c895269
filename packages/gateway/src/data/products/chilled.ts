import type { Department } from './row';

export const frios: Department = {
  name: 'Frios',
  picture: '🧀',
  sections: {
    Queijos: [
      ['Queijo minas frescal Serra Clara', '🧀', 38.9, 'un', { now: 32.9, cut: 'half', expires: 8 }],
      ['Queijo muçarela fatiado', '🧀', 54.9, 'kg', { weight: [0.2, 0.1], cut: 'slices' }],
      ['Queijo prato Serra Clara', '🧀', 52.9, 'kg', { weight: [0.2, 0.1] }],
      ['Parmesão ralado Serra Clara 50 g', '🧀', 8.9, 'un'],
      ['Ricota fresca Serra Clara 400 g', '🧀', 17.9, 'un', { expires: 4 }],
      ['Queijo coalho para churrasco', '🍡', 29.9, '7 un.', { club: [24.9, 0, 2] }],
      ['Queijo brie Serra Clara 125 g', '🧀', 26.9, 'un', { club: [22.9] }],
      ['Fondue de queijo 400 g', '🫕', 39.9, 'un'],
    ],
    'Leites e iogurtes': [
      [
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
      ['Leite desnatado Serra Clara 1 litro', '🥛', 5.49, '1 L', { tiers: [[6, 4.99]] }],
      ['Leite semidesnatado Serra Clara 1 litro', '🥛', 5.49, '1 L'],
      ['Leite fermentado Serra Clara', '🧃', 7.9, '6 un.'],
      ['Iogurte natural Serra Clara 170 g', '🥣', 3.79, 'un', { tiers: [[4, 3.29]], expires: 9 }],
      ['Iogurte grego de frutas vermelhas 100 g', '🍨', 4.49, 'un', { expires: 5 }],
      ['Bebida láctea de morango 1 litro', '🧋', 7.99, '1 L'],
      ['Creme de leite Serra Clara 200 g', '🥛', 3.99, 'un'],
    ],
    'Manteigas e ovos': [
      ['Manteiga com sal Serra Clara 200 g', '🧈', 13.9, 'un', { now: 11.9 }],
      ['Margarina cremosa 500 g', '🧈', 8.49, 'un'],
      ['Requeijão cremoso Serra Clara 200 g', '🫙', 8.9, 'un', { club: [7.49, 2] }],
      ['Ovos caipiras Granja do Vale', '🥚', 14.9, '12 un.'],
      ['Ovos brancos grandes Granja do Vale', '🥚', 21.9, '30 un.', { now: 18.9, limit: 3 }],
    ],
    Embutidos: [
      ['Presunto cozido fatiado', '🥓', 39.9, 'kg', { weight: [0.2, 0.1] }],
      ['Peito de peru fatiado', '🥓', 59.9, 'kg', { weight: [0.2, 0.1] }],
      ['Salame italiano Estância 100 g', '🍖', 14.9, 'un'],
      ['Mortadela defumada Estância 400 g', '🥓', 13.9, 'un'],
      ['Salsicha hot dog Estância 500 g', '🌭', 10.9, 'un'],
    ],
  },
};

export const congelados: Department = {
  name: 'Congelados',
  picture: '🍨',
  sections: {
    Sorvetes: [
      ['Sorvete de creme Vila Doce 1,5 litro', '🍨', 29.9, '1,5 L', { now: 24.9 }],
      ['Sorvete de chocolate Vila Doce 1,5 litro', '🍨', 29.9, '1,5 L', { now: 24.9 }],
      ['Casquinha sabor baunilha', '🍦', 6.9, 'un'],
      ['Raspadinha de frutas', '🍧', 8.9, 'un'],
      ['Picolé de frutas Vila Doce', '🍡', 14.9, '6 un.'],
      ['Gelo em cubos 3 kg', '🧊', 9.9, '3 kg', { pickUpOnly: true }],
    ],
    'Pratos prontos': [
      ['Pizza de calabresa Dona Tereza 440 g', '🍕', 18.9, 'un', { tiers: [[2, 16.9]] }],
      ['Lasanha à bolonhesa Dona Tereza 600 g', '🍝', 19.9, 'un'],
      ['Pão de queijo Dona Tereza 1 kg', '🧆', 24.9, '1 kg', { club: [19.9, 0, 3] }],
      ['Escondidinho de carne-seca 350 g', '🥘', 17.9, 'un'],
      ['Guioza de legumes 300 g', '🥟', 22.9, 'un'],
      ['Feijoada pronta Dona Tereza 500 g', '🍲', 26.9, 'un'],
      ['Nhoque de batata Dona Tereza 500 g', '🥔', 14.9, 'un', { now: 11.9 }],
      ['Tacos de carne 300 g', '🌮', 23.9, 'un'],
      ['Empanado de frango Granja do Vale 300 g', '🍤', 12.9, 'un'],
    ],
    'Vegetais e frutas': [
      ['Batata pré-frita palito 1,1 kg', '🍟', 22.9, '1,1 kg', { now: 18.9 }],
      ['Ervilha congelada 300 g', '🫛', 8.9, 'un'],
      ['Brócolis congelado 300 g', '🥦', 11.9, 'un'],
      ['Frutas vermelhas congeladas 400 g', '🫐', 24.9, 'un'],
      ['Polpa de manga 400 g', '🥭', 12.9, '4 un.'],
    ],
  },
};
