/*
 * Holds the pantry and the baby department, which `models.ts` places sixth and eleventh. Some
 * names in the pantry contain the placeholder {marca}, which passes through `models.ts` unchanged,
 * so the name of a model isn't always ready to be shown. The other rows name their brand directly
 * or have none.
 */
import type { Department } from './row';

/**
 * The five rows with {marca} get the brand null, because the placeholder matches nothing in
 * `brands`. The offer for "Arroz branco" still finds number 148, since its words end before the
 * placeholder, and it shows those words as its name instead of the product's full one. Four packs
 * of spaghetti 158 reach the tier and cost 17.16 instead of 19.96. The loose tea with `photo:
 * 'none'` still gives an emoji, as each row must.
 */
export const mercearia: Department = {
  name: 'Mercearia',
  picture: '🍚',
  sections: {
    'Arroz, feijão e grãos': [
      [148, 'Arroz branco tipo 1 {marca} 5 kg', '🍚', 26.9, '5 kg', { now: 22.9, limit: 5 }],
      [149, 'Arroz integral Boa Colheita 1 kg', '🍚', 8.9, '1 kg'],
      [150, 'Arroz arbóreo Boa Colheita 500 g', '🍙', 14.9, 'un'],
      [151, 'Feijão-carioca {marca} 1 kg', '🫘', 7.99, '1 kg', { tiers: [[3, 7.29]] }],
      [152, 'Feijão-preto Boa Colheita 1 kg', '🫘', 8.99, '1 kg'],
      [153, 'Grão-de-bico Boa Colheita 500 g', '🫘', 9.9, 'un'],
      [154, 'Aveia em flocos Boa Colheita 450 g', '🌾', 9.49, 'un'],
      [155, 'Farinha de trigo {marca} 1 kg', '🌾', 5.49, '1 kg'],
      [156, 'Granola tradicional Boa Colheita 800 g', '🥣', 19.9, 'un', { club: [16.9] }],
      [157, 'Açúcar refinado {marca} 1 kg', '🧂', 4.79, '1 kg', { tiers: [[5, 4.39]] }],
    ],
    'Massas e molhos': [
      [158, 'Espaguete Dona Tereza 500 g', '🍝', 4.99, 'un', { tiers: [[4, 4.29]] }],
      [159, 'Penne Dona Tereza 500 g', '🍝', 4.99, 'un'],
      [160, 'Macarrão instantâneo galinha 85 g', '🍜', 2.29, 'un', { tiers: [[10, 1.89]] }],
      [161, 'Molho de tomate Dona Tereza 300 g', '🥫', 3.49, 'un', { now: 2.79 }],
      [162, 'Extrato de tomate Dona Tereza 340 g', '🥫', 5.99, 'un'],
      [163, 'Leite de coco 200 ml', '🥥', 5.49, 'un'],
      [164, 'Molho shoyu 500 ml', '🍶', 12.9, '500 ml'],
      [165, 'Curry de legumes pronto 300 g', '🍛', 18.9, 'un'],
    ],
    'Café e chá': [
      [166, 'Café torrado Serra Clara 500 g', '☕', 34.9, 'un', { now: 28.9 }],
      [167, 'Café em cápsulas Serra Clara', '☕', 24.9, '10 un.'],
      [168, 'Café solúvel Serra Clara 100 g', '☕', 19.9, 'un'],
      [169, 'Chá de camomila', '🍵', 6.9, '15 un.'],
      [170, 'Chá-preto a granel 100 g', '🫖', 14.9, 'un', { photo: 'none' }],
      [171, 'Chocolate em pó 50% cacau 200 g', '🍫', 15.9, 'un'],
      [172, 'Filtro de papel nº 103', '☕', 5.49, '30 un.'],
    ],
    'Óleos e temperos': [
      [173, 'Azeite extravirgem Quinta do Sol 500 ml', '🫒', 44.9, '500 ml', { now: 37.9, limit: 4 }],
      [174, 'Óleo de soja {marca} 900 ml', '🌻', 7.99, '900 ml', { tiers: [[4, 7.49]] }],
      [175, 'Sal refinado 1 kg', '🧂', 2.99, '1 kg'],
      [176, 'Azeitona verde sem caroço 160 g', '🫒', 9.9, 'un'],
      [177, 'Vinagre de maçã 750 ml', '🍎', 6.49, '750 ml'],
      [178, 'Pimenta-do-reino moída 30 g', '🧂', 5.9, 'un'],
    ],
    'Enlatados e conservas': [
      [179, 'Milho em conserva 170 g', '🌽', 4.29, 'un'],
      [180, 'Atum sólido Mar Aberto 170 g', '🐟', 10.9, 'un', { tiers: [[3, 9.49]] }],
      [181, 'Sardinha em óleo Mar Aberto 125 g', '🐟', 6.49, 'un'],
      [182, 'Pepino em conserva 300 g', '🥒', 12.9, 'un'],
      [183, 'Pêssego em calda 450 g', '🍑', 14.9, 'un'],
      [184, 'Sopa de legumes pronta 500 g', '🍲', 13.9, 'un'],
      [185, 'Palmito inteiro 300 g', '🥫', 24.9, 'un', { now: 19.9 }],
      [186, 'Seleta de legumes 170 g', '🥕', 4.79, 'un'],
    ],
  },
};

/**
 * The diapers differ only in size, so the offer has to say "Fralda Nuvem tamanho M"; with "Fralda
 * Nuvem" alone the first row would win, and a change of order would silently move the offer to
 * size G. Nuvem is also the brand of paper goods in Limpeza, so a brand doesn't tell the
 * department. Wipes 281 cost 11.9 each for one or two packs and 9.9 from the third on, for all of
 * them: three cost 29.7.
 */
export const bebe: Department = {
  name: 'Bebê',
  picture: '🍼',
  sections: {
    Alimentação: [
      [274, 'Papinha de maçã Nuvem 120 g', '🍎', 6.9, 'un', { tiers: [[4, 5.9]] }],
      [275, 'Papinha de legumes Nuvem 120 g', '🥕', 6.9, 'un', { tiers: [[4, 5.9]] }],
      [276, 'Cereal infantil de arroz 230 g', '🥣', 12.9, 'un'],
      [277, 'Mamadeira 240 ml', '🍼', 32.9, 'un'],
      [278, 'Colheres de silicone', '🥄', 19.9, '2 un.'],
    ],
    Cuidados: [
      [279, 'Fralda Nuvem tamanho M', '👶', 59.9, '44 un.', { now: 49.9 }],
      [280, 'Fralda Nuvem tamanho G', '👶', 59.9, '38 un.', { now: 49.9 }],
      [281, 'Lenço umedecido Nuvem', '🧻', 11.9, '100 un.', { tiers: [[3, 9.9]] }],
      [282, 'Sabonete líquido infantil Nuvem 200 ml', '🧴', 16.9, '200 ml'],
      [283, 'Creme para assaduras Nuvem 45 g', '🧴', 18.9, 'un'],
      [284, 'Alfinete de segurança', '🧷', 5.9, '6 un.'],
    ],
    Brinquedos: [
      [285, 'Ursinho de pelúcia', '🧸', 49.9, 'un', { now: 39.9 }],
      [286, 'Meias coloridas infantis', '🧦', 14.9, '3 pares'],
      [287, 'Livro de pintar com lápis', '🖍️', 22.9, 'un'],
    ],
  },
};
