/*
 * Holds the drinks and the sweets as two separate departments, in rows that `models.ts` turns into
 * products. The two tables aren't neighbours there: Bebidas comes fifth and Doces seventh, with
 * Mercearia in between. That order matters to searches by the start of a name, because the first
 * match wins.
 */
import type { Department } from './row';

/**
 * A product can have a sale price and tiers at once; for the Espumante brut the tier price of
 * 49.9, from 3 bottles on, lies below the sale price of 54.9. Lager 136 costs 4.29 up to 11 cans,
 * 3.69 from 12 and 3.49 from 24, so 12 cans (44.28) cost less than 11 (47.19). The saquê has
 * `stock: 0`, which differs from leaving `stock` out: a plain truth test would confuse the two.
 * Club prices stand only on rows without `now`.
 */
export const bebidas: Department = {
  name: 'Bebidas',
  picture: '🧃',
  sections: {
    'Águas e sucos': [
      [118, 'Água mineral sem gás Frescor 1,5 litro', '💧', 3.29, '1,5 L', { tiers: [[6, 2.79]] }],
      [119, 'Água com gás Frescor 500 ml', '💧', 2.49, '500 ml'],
      [120, 'Água de coco Frescor 1 litro', '🥥', 12.9, '1 L', { now: 9.9 }],
      [121, 'Suco de laranja integral Frescor 1 litro', '🍊', 14.9, '1 L', { expires: 7 }],
      [122, 'Suco de uva integral Quinta do Sol 1 litro', '🍇', 18.9, '1 L', { club: [15.9] }],
      [123, 'Suco de maçã Frescor 200 ml', '🧃', 3.49, '200 ml', { tiers: [[6, 2.99]] }],
      [124, 'Limonada suíça 300 ml', '🍋', 7.9, '300 ml'],
      [125, 'Suco de tomate 1 litro', '🍅', 13.9, '1 L'],
      [126, 'Vitamina de abacate 300 ml', '🥑', 9.9, '300 ml', { expires: 2 }],
      [127, 'Néctar de manga Frescor 1 litro', '🥭', 8.9, '1 L', { now: 7.49 }],
      [128, 'Chá gelado de pêssego 1,5 litro', '🧋', 8.9, '1,5 L'],
    ],
    Refrigerantes: [
      [129, 'Refrigerante de cola 2 litros', '🥤', 9.99, '2 L', { tiers: [[6, 8.79]] }],
      [130, 'Refrigerante de guaraná 2 litros', '🥤', 8.49, '2 L', { now: 6.99 }],
      [131, 'Refrigerante de laranja 2 litros', '🥤', 8.49, '2 L'],
      [132, 'Refrigerante de limão sem açúcar 350 ml', '🍋', 3.99, '350 ml', { tiers: [[6, 3.49]] }],
      [133, 'Água tônica 350 ml', '🥤', 4.29, '350 ml'],
      [134, 'Energético 250 ml', '🥤', 8.9, '250 ml', { tiers: [[4, 7.9]] }],
      [135, 'Erva-mate para chimarrão 1 kg', '🧉', 21.9, '1 kg'],
    ],
    Cervejas: [
      [
        136,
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
      [137, 'Cerveja puro malte 350 ml', '🍺', 4.99, '350 ml', { tiers: [[12, 4.39]] }],
      [138, 'Cerveja artesanal IPA 500 ml', '🍻', 19.9, '500 ml'],
      [139, 'Cerveja sem álcool 350 ml', '🍺', 5.49, '350 ml'],
      [140, 'Chope artesanal Serra Clara 1 litro', '🍻', 27.9, '1 L', { pickUpOnly: true }],
    ],
    'Vinhos e destilados': [
      [141, 'Vinho tinto seco Quinta do Sol 750 ml', '🍷', 49.9, '750 ml', { club: [42.9, 2] }],
      [142, 'Vinho branco Quinta do Sol 750 ml', '🥂', 46.9, '750 ml'],
      [143, 'Espumante brut Quinta do Sol 750 ml', '🍾', 64.9, '750 ml', { now: 54.9, tiers: [[3, 49.9]] }],
      [144, 'Cachaça artesanal 700 ml', '🥃', 59.9, '700 ml'],
      [145, 'Gin nacional 750 ml', '🍸', 74.9, '750 ml'],
      [146, 'Saquê culinário 745 ml', '🍶', 34.9, '745 ml', { stock: 0 }],
      [147, 'Caipirinha pronta 269 ml', '🍹', 9.9, '269 ml'],
    ],
  },
};

/**
 * Four offers point here by the start of a name: "Chocolate 70% cacau", "Chocolate ao leite", "Mix
 * de castanhas" and "Mel silvestre". The longer wording is needed, since "Chocolate" alone would
 * reach the cocoa powder in Mercearia, which is searched earlier. The brand is also read from the
 * name, so "Vila Doce" has to be spelled as in `brands`; a product such as Creme de avelã, without
 * a listed brand, gets null. Bombons have the club price 12.9 for up to 4 boxes.
 */
export const doces: Department = {
  name: 'Doces',
  picture: '🍫',
  sections: {
    Chocolates: [
      [187, 'Chocolate 70% cacau Vila Doce 80 g', '🍫', 11.99, 'un', { now: 8.99 }],
      [188, 'Chocolate ao leite Vila Doce 90 g', '🍫', 7.99, 'un', { tiers: [[3, 6.99]] }],
      [189, 'Chocolate branco Vila Doce 90 g', '🍫', 7.99, 'un'],
      [190, 'Bombons sortidos Vila Doce 250 g', '🍬', 14.9, 'un', { club: [12.9, 0, 4] }],
      [191, 'Creme de avelã 350 g', '🌰', 27.9, 'un'],
    ],
    Biscoitos: [
      [192, 'Biscoito com gotas de chocolate Vila Doce', '🍪', 5.49, 'un', { tiers: [[3, 4.79]] }],
      [193, 'Biscoito água e sal 350 g', '🍘', 6.49, 'un'],
      [194, 'Biscoito recheado de morango 130 g', '🍪', 3.29, 'un'],
      [195, 'Waffle de mel Vila Doce', '🧇', 8.9, '6 un.'],
      [196, 'Panqueca pronta 250 g', '🥞', 12.9, 'un'],
    ],
    Guloseimas: [
      [197, 'Pipoca de micro-ondas com manteiga 100 g', '🍿', 4.49, 'un'],
      [198, 'Bala de frutas Vila Doce 500 g', '🍬', 12.9, 'un'],
      [199, 'Pirulito colorido', '🍭', 1.99, 'un', { tiers: [[10, 1.59]] }],
      [200, 'Amendoim torrado 400 g', '🥜', 9.9, 'un'],
      [201, 'Mix de castanhas Boa Colheita 200 g', '🥜', 24.9, 'un', { club: [21.9] }],
      [202, 'Batata frita ondulada 140 g', '🍟', 11.9, 'un', { now: 8.99 }],
      [203, 'Castanha-portuguesa 400 g', '🌰', 29.9, 'un', { now: 23.9 }],
      [204, 'Biscoito da sorte', '🥠', 14.9, '12 un.'],
    ],
    'Mel e geleias': [
      [205, 'Mel silvestre Vila Doce 500 g', '🍯', 29.9, 'un', { now: 25.9 }],
      [206, 'Geleia de morango Vila Doce 230 g', '🍓', 14.9, 'un'],
      [207, 'Doce de leite Serra Clara 400 g', '🍮', 15.9, 'un'],
      [208, 'Goiabada cascão Vila Doce 400 g', '🍑', 12.9, 'un'],
    ],
  },
};
