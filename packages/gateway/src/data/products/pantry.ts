import type { Department } from './row';

export const mercearia: Department = {
  name: 'Mercearia',
  picture: '🍚',
  sections: {
    'Arroz, feijão e grãos': [
      ['Arroz branco tipo 1 {marca} 5 kg', '🍚', 26.9, '5 kg', { now: 22.9, limit: 5 }],
      ['Arroz integral Boa Colheita 1 kg', '🍚', 8.9, '1 kg'],
      ['Arroz arbóreo Boa Colheita 500 g', '🍙', 14.9, 'un'],
      ['Feijão-carioca {marca} 1 kg', '🫘', 7.99, '1 kg', { tiers: [[3, 7.29]] }],
      ['Feijão-preto Boa Colheita 1 kg', '🫘', 8.99, '1 kg'],
      ['Grão-de-bico Boa Colheita 500 g', '🫘', 9.9, 'un'],
      ['Aveia em flocos Boa Colheita 450 g', '🌾', 9.49, 'un'],
      ['Farinha de trigo {marca} 1 kg', '🌾', 5.49, '1 kg'],
      ['Granola tradicional Boa Colheita 800 g', '🥣', 19.9, 'un', { club: [16.9] }],
      ['Açúcar refinado {marca} 1 kg', '🧂', 4.79, '1 kg', { tiers: [[5, 4.39]] }],
    ],
    'Massas e molhos': [
      ['Espaguete Dona Tereza 500 g', '🍝', 4.99, 'un', { tiers: [[4, 4.29]] }],
      ['Penne Dona Tereza 500 g', '🍝', 4.99, 'un'],
      ['Macarrão instantâneo galinha 85 g', '🍜', 2.29, 'un', { tiers: [[10, 1.89]] }],
      ['Molho de tomate Dona Tereza 300 g', '🥫', 3.49, 'un', { now: 2.79 }],
      ['Extrato de tomate Dona Tereza 340 g', '🥫', 5.99, 'un'],
      ['Leite de coco 200 ml', '🥥', 5.49, 'un'],
      ['Molho shoyu 500 ml', '🍶', 12.9, '500 ml'],
      ['Curry de legumes pronto 300 g', '🍛', 18.9, 'un'],
    ],
    'Café e chá': [
      ['Café torrado Serra Clara 500 g', '☕', 34.9, 'un', { now: 28.9, club: [26.9, 2] }],
      ['Café em cápsulas Serra Clara', '☕', 24.9, '10 un.'],
      ['Café solúvel Serra Clara 100 g', '☕', 19.9, 'un'],
      ['Chá de camomila', '🍵', 6.9, '15 un.'],
      ['Chá-preto a granel 100 g', '🫖', 14.9, 'un', { photo: 'none' }],
      ['Chocolate em pó 50% cacau 200 g', '🍫', 15.9, 'un'],
      ['Filtro de papel nº 103', '☕', 5.49, '30 un.'],
    ],
    'Óleos e temperos': [
      ['Azeite extravirgem Quinta do Sol 500 ml', '🫒', 44.9, '500 ml', { now: 37.9, limit: 4 }],
      ['Óleo de soja {marca} 900 ml', '🌻', 7.99, '900 ml', { tiers: [[4, 7.49]] }],
      ['Sal refinado 1 kg', '🧂', 2.99, '1 kg'],
      ['Azeitona verde sem caroço 160 g', '🫒', 9.9, 'un'],
      ['Vinagre de maçã 750 ml', '🍎', 6.49, '750 ml'],
      ['Pimenta-do-reino moída 30 g', '🧂', 5.9, 'un'],
    ],
    'Enlatados e conservas': [
      ['Milho em conserva 170 g', '🌽', 4.29, 'un'],
      ['Atum sólido Mar Aberto 170 g', '🐟', 10.9, 'un', { tiers: [[3, 9.49]] }],
      ['Sardinha em óleo Mar Aberto 125 g', '🐟', 6.49, 'un'],
      ['Pepino em conserva 300 g', '🥒', 12.9, 'un'],
      ['Pêssego em calda 450 g', '🍑', 14.9, 'un'],
      ['Sopa de legumes pronta 500 g', '🍲', 13.9, 'un'],
      ['Palmito inteiro 300 g', '🥫', 24.9, 'un', { now: 19.9 }],
      ['Seleta de legumes 170 g', '🥕', 4.79, 'un'],
    ],
  },
};

export const bebe: Department = {
  name: 'Bebê',
  picture: '🍼',
  sections: {
    Alimentação: [
      ['Papinha de maçã Nuvem 120 g', '🍎', 6.9, 'un', { tiers: [[4, 5.9]] }],
      ['Papinha de legumes Nuvem 120 g', '🥕', 6.9, 'un', { tiers: [[4, 5.9]] }],
      ['Cereal infantil de arroz 230 g', '🥣', 12.9, 'un'],
      ['Mamadeira 240 ml', '🍼', 32.9, 'un'],
      ['Colheres de silicone', '🥄', 19.9, '2 un.'],
    ],
    Cuidados: [
      ['Fralda Nuvem tamanho M', '👶', 59.9, '44 un.', { now: 49.9, club: [46.9] }],
      ['Fralda Nuvem tamanho G', '👶', 59.9, '38 un.', { now: 49.9 }],
      ['Lenço umedecido Nuvem', '🧻', 11.9, '100 un.', { tiers: [[3, 9.9]] }],
      ['Sabonete líquido infantil Nuvem 200 ml', '🧴', 16.9, '200 ml'],
      ['Creme para assaduras Nuvem 45 g', '🧴', 18.9, 'un'],
      ['Alfinete de segurança', '🧷', 5.9, '6 un.'],
    ],
    Brinquedos: [
      ['Ursinho de pelúcia', '🧸', 49.9, 'un', { now: 39.9 }],
      ['Meias coloridas infantis', '🧦', 14.9, '3 pares'],
      ['Livro de pintar com lápis', '🖍️', 22.9, 'un'],
    ],
  },
};
