/*
 * Holds three departments of goods for the house, for personal care and for pets, as rows without
 * logic. `models.ts` places them eighth, tenth and twelfth, and derives the ids of their sections
 * from that. Some rows carry the rarer properties, such as a shared barcode, a photo that can't be
 * loaded or a small stock, so removing one can take away the only example of a case.
 */
import type { Department } from './row';

/**
 * `limit` caps the quantity in one cart, whatever the price: 6 packs of washing powder 209. The
 * toilet paper has a sale price of 19.9 and a lower tier price of 18.9 from 2 packs on. The torch
 * with `photo: 'lost'` still has its emoji in the third place, because `picture` is required in
 * each row and `photo` is a separate mark.
 */
export const limpeza: Department = {
  name: 'Limpeza',
  picture: '🧽',
  sections: {
    Roupas: [
      [209, 'Sabão em pó Casa Alva 1,6 kg', '🧺', 24.9, '1,6 kg', { now: 19.9, limit: 6 }],
      [210, 'Sabão líquido Casa Alva 3 litros', '🫧', 39.9, '3 L', { club: [34.9] }],
      [211, 'Amaciante Casa Alva 2 litros', '🧴', 16.9, '2 L'],
      [212, 'Sabão em barra neutro', '🧼', 13.9, '5 un.'],
      [213, 'Prendedores de roupa', '🧺', 7.9, '24 un.'],
    ],
    Casa: [
      [214, 'Detergente neutro Casa Alva 500 ml', '🧴', 2.79, '500 ml', { tiers: [[6, 2.39]] }],
      [215, 'Desinfetante de lavanda Casa Alva 2 litros', '🪣', 12.9, '2 L'],
      [216, 'Água sanitária Casa Alva 2 litros', '🫧', 7.99, '2 L'],
      [217, 'Esponja multiúso', '🧽', 6.49, '4 un.', { now: 4.99 }],
      [218, 'Vassoura de cerdas macias', '🧹', 18.9, 'un', { pickUpOnly: true }],
      [219, 'Balde 10 litros', '🪣', 16.9, '10 L'],
      [220, 'Luva de borracha tamanho M', '🧤', 7.9, '1 par'],
      [221, 'Desentupidor de pia', '🪠', 12.9, 'un'],
    ],
    Papéis: [
      [222, 'Papel higiênico folha dupla Nuvem', '🧻', 24.9, '12 un.', { now: 19.9, tiers: [[2, 18.9]] }],
      [223, 'Papel-toalha Nuvem', '🧻', 8.9, '2 un.'],
      [224, 'Guardanapo Nuvem', '🧻', 4.49, '50 un.'],
    ],
    Utilidades: [
      [225, 'Lâmpada LED 9 W', '💡', 9.9, 'un', { tiers: [[4, 8.49]] }],
      [226, 'Pilha alcalina AA', '🔋', 19.9, '4 un.'],
      [227, 'Lanterna compacta', '🔦', 34.9, 'un', { photo: 'lost' }],
      [228, 'Vela branca', '🕯️', 8.9, '8 un.'],
      [229, 'Jogo de talheres para dois', '🍴', 29.9, 'un'],
      [230, 'Faca de cozinha 20 cm', '🔪', 42.9, 'un'],
      [231, 'Pote de vidro 600 ml', '🫙', 17.9, 'un'],
      [232, 'Vaso com muda de manjericão', '🪴', 14.9, 'un'],
      [233, 'Girassol em vaso', '🌻', 24.9, 'un', { stock: 3 }],
    ],
  },
};

/**
 * Soap 255 has the barcode of soap 254, 7890000002547, but keeps its own id, so a search by
 * barcode can find two products while a search by id finds one. The section "Cuidados" also exists
 * in the department Bebê; the ids 1004 and 1102 tell the two apart, the name doesn't.
 */
export const higiene: Department = {
  name: 'Higiene',
  picture: '🧴',
  sections: {
    Banho: [
      [254, 'Sabonete de aveia Bem Cuidar 90 g', '🧼', 3.49, 'un', { tiers: [[6, 2.99]] }],
      [
        255,
        'Sabonete de lavanda Bem Cuidar 90 g',
        '🧼',
        3.49,
        'un',
        { tiers: [[6, 2.99]], sharesBarcodeOf: 254 },
      ],
      [256, 'Sabonete líquido Bem Cuidar 250 ml', '🧴', 12.9, '250 ml'],
      [257, 'Hidratante corporal Bem Cuidar 400 ml', '🧴', 24.9, '400 ml', { now: 19.9 }],
      [258, 'Esponja de banho', '🧽', 8.9, 'un'],
      [259, 'Desodorante aerosol 150 ml', '🧴', 17.9, '150 ml', { tiers: [[2, 15.9]] }],
    ],
    Cabelos: [
      [260, 'Xampu Bem Cuidar 350 ml', '🧴', 18.9, '350 ml', { club: [15.9] }],
      [261, 'Condicionador Bem Cuidar 350 ml', '🧴', 19.9, '350 ml', { club: [16.9] }],
      [262, 'Pente de dentes largos', '🪮', 9.9, 'un'],
      [263, 'Máscara de hidratação Bem Cuidar 300 g', '🧴', 26.9, 'un'],
      [264, 'Óleo de coco para cabelos 100 ml', '🥥', 19.9, '100 ml'],
    ],
    'Higiene bucal': [
      [265, 'Escova de dentes macia', '🪥', 11.9, '2 un.', { now: 8.9 }],
      [266, 'Creme dental menta 90 g', '🌿', 5.49, 'un', { tiers: [[4, 4.69]] }],
      [267, 'Creme dental clareador 70 g', '🪥', 9.9, 'un'],
      [268, 'Enxaguante bucal 500 ml', '🧪', 22.9, '500 ml', { now: 18.9 }],
    ],
    Cuidados: [
      [269, 'Aparelho de barbear', '🪒', 21.9, '3 un.'],
      [270, 'Curativos adesivos', '🩹', 8.9, '20 un.'],
      [271, 'Analgésico', '💊', 8.9, '10 un.', { limit: 3 }],
      [272, 'Vitamina C efervescente', '🍊', 19.9, '10 un.'],
      [273, 'Algodão 100 g', '☁️', 7.9, 'un'],
    ],
  },
};

/**
 * The sachês show that tiers are per piece: 5 of number 291 cost 17.45 and 6 cost 17.94. Dog food
 * 288 is the product of a points offer that lists its price as lacking, though the row here has
 * one. Pássaros has a single row, which still needs the outer brackets, because a section is a
 * list of rows.
 */
export const pet: Department = {
  name: 'Pet',
  picture: '🐶',
  sections: {
    Cães: [
      [288, 'Ração para cães adultos Amigo Fiel 10 kg', '🐶', 119.9, '10 kg', { now: 99.9, limit: 3 }],
      [289, 'Ração para filhotes Amigo Fiel 3 kg', '🐶', 59.9, '3 kg'],
      [290, 'Osso mastigável Amigo Fiel', '🦴', 9.9, '2 un.'],
      [291, 'Sachê de carne para cães 100 g', '🥫', 3.49, 'un', { tiers: [[6, 2.99]] }],
      [292, 'Tapete higiênico Amigo Fiel', '🐾', 54.9, '30 un.'],
      [293, 'Xampu para cães Amigo Fiel 500 ml', '🧴', 27.9, '500 ml'],
      [294, 'Coleira ajustável', '🐕', 34.9, 'un'],
    ],
    Gatos: [
      [295, 'Ração para gatos castrados Amigo Fiel 3 kg', '🐱', 74.9, '3 kg'],
      [296, 'Sachê de peixe para gatos 85 g', '🐟', 3.29, 'un', { tiers: [[6, 2.79]] }],
      [297, 'Areia sanitária Amigo Fiel 4 kg', '🐈', 17.9, '4 kg'],
      [298, 'Arranhador compacto', '🐈', 89.9, 'un', { now: 74.9, pickUpOnly: true }],
      [299, 'Petisco de salmão para gatos 40 g', '🐟', 9.9, 'un'],
    ],
    Pássaros: [[300, 'Mistura de sementes para pássaros 500 g', '🐦', 11.9, 'un']],
  },
};
