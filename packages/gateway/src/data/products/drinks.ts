import type { Department } from './row';

export const bebidas: Department = {
  name: 'Bebidas',
  picture: '🧃',
  sections: {
    'Águas e sucos': [
      ['Água mineral sem gás Frescor 1,5 litro', '💧', 3.29, '1,5 L', { tiers: [[6, 2.79]] }],
      ['Água com gás Frescor 500 ml', '💧', 2.49, '500 ml'],
      ['Água de coco Frescor 1 litro', '🥥', 12.9, '1 L', { now: 9.9 }],
      ['Suco de laranja integral Frescor 1 litro', '🍊', 14.9, '1 L', { expires: 7 }],
      ['Suco de uva integral Quinta do Sol 1 litro', '🍇', 18.9, '1 L', { club: [15.9] }],
      ['Suco de maçã Frescor 200 ml', '🧃', 3.49, '200 ml', { tiers: [[6, 2.99]] }],
      ['Limonada suíça 300 ml', '🍋', 7.9, '300 ml'],
      ['Suco de tomate 1 litro', '🍅', 13.9, '1 L'],
      ['Vitamina de abacate 300 ml', '🥑', 9.9, '300 ml', { expires: 2 }],
      ['Néctar de manga Frescor 1 litro', '🥭', 8.9, '1 L', { now: 7.49 }],
      ['Chá gelado de pêssego 1,5 litro', '🧋', 8.9, '1,5 L'],
    ],
    Refrigerantes: [
      ['Refrigerante de cola 2 litros', '🥤', 9.99, '2 L', { tiers: [[6, 8.79]] }],
      ['Refrigerante de guaraná 2 litros', '🥤', 8.49, '2 L', { now: 6.99 }],
      ['Refrigerante de laranja 2 litros', '🥤', 8.49, '2 L'],
      ['Refrigerante de limão sem açúcar 350 ml', '🍋', 3.99, '350 ml', { tiers: [[6, 3.49]] }],
      ['Água tônica 350 ml', '🥤', 4.29, '350 ml'],
      ['Energético 250 ml', '🥤', 8.9, '250 ml', { tiers: [[4, 7.9]] }],
      ['Erva-mate para chimarrão 1 kg', '🧉', 21.9, '1 kg'],
    ],
    Cervejas: [
      [
        'Cerveja lager Serra Clara 350 ml',
        '🍺',
        4.29,
        '350 ml',
        {
          tiers: [
            [12, 3.69],
            [24, 3.49],
          ],
        },
      ],
      ['Cerveja puro malte 350 ml', '🍺', 4.99, '350 ml', { tiers: [[12, 4.39]] }],
      ['Cerveja artesanal IPA 500 ml', '🍻', 19.9, '500 ml'],
      ['Cerveja sem álcool 350 ml', '🍺', 5.49, '350 ml'],
      ['Chope artesanal Serra Clara 1 litro', '🍻', 27.9, '1 L', { pickUpOnly: true }],
    ],
    'Vinhos e destilados': [
      ['Vinho tinto seco Quinta do Sol 750 ml', '🍷', 49.9, '750 ml', { club: [42.9, 2], now: 45.9 }],
      ['Vinho branco Quinta do Sol 750 ml', '🥂', 46.9, '750 ml'],
      ['Espumante brut Quinta do Sol 750 ml', '🍾', 64.9, '750 ml', { now: 54.9, tiers: [[3, 49.9]] }],
      ['Cachaça artesanal 700 ml', '🥃', 59.9, '700 ml'],
      ['Gin nacional 750 ml', '🍸', 74.9, '750 ml'],
      ['Saquê culinário 745 ml', '🍶', 34.9, '745 ml', { stock: 0 }],
      ['Caipirinha pronta 269 ml', '🍹', 9.9, '269 ml'],
    ],
  },
};

export const doces: Department = {
  name: 'Doces',
  picture: '🍫',
  sections: {
    Chocolates: [
      ['Chocolate 70% cacau Vila Doce 80 g', '🍫', 11.99, 'un', { now: 8.99 }],
      ['Chocolate ao leite Vila Doce 90 g', '🍫', 7.99, 'un', { tiers: [[3, 6.99]] }],
      ['Chocolate branco Vila Doce 90 g', '🍫', 7.99, 'un'],
      ['Bombons sortidos Vila Doce 250 g', '🍬', 14.9, 'un', { club: [12.9, 0, 4] }],
      ['Creme de avelã 350 g', '🌰', 27.9, 'un'],
    ],
    Biscoitos: [
      ['Biscoito com gotas de chocolate Vila Doce', '🍪', 5.49, 'un', { tiers: [[3, 4.79]] }],
      ['Biscoito água e sal 350 g', '🍘', 6.49, 'un'],
      ['Biscoito recheado de morango 130 g', '🍪', 3.29, 'un'],
      ['Waffle de mel Vila Doce', '🧇', 8.9, '6 un.'],
      ['Panqueca pronta 250 g', '🥞', 12.9, 'un'],
    ],
    Guloseimas: [
      ['Pipoca de micro-ondas com manteiga 100 g', '🍿', 4.49, 'un'],
      ['Bala de frutas Vila Doce 500 g', '🍬', 12.9, 'un'],
      ['Pirulito colorido', '🍭', 1.99, 'un', { tiers: [[10, 1.59]] }],
      ['Amendoim torrado 400 g', '🥜', 9.9, 'un'],
      ['Mix de castanhas Boa Colheita 200 g', '🥜', 24.9, 'un', { club: [21.9] }],
      ['Batata frita ondulada 140 g', '🍟', 11.9, 'un', { now: 8.99 }],
      ['Castanha-portuguesa 400 g', '🌰', 29.9, 'un', { now: 23.9 }],
      ['Biscoito da sorte', '🥠', 14.9, '12 un.'],
    ],
    'Mel e geleias': [
      ['Mel silvestre Vila Doce 500 g', '🍯', 29.9, 'un', { now: 25.9 }],
      ['Geleia de morango Vila Doce 230 g', '🍓', 14.9, 'un'],
      ['Doce de leite Serra Clara 400 g', '🍮', 15.9, 'un'],
      ['Goiabada cascão Vila Doce 400 g', '🍑', 12.9, 'un'],
    ],
  },
};
