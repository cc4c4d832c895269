import type { Department } from './row';

export const limpeza: Department = {
  name: 'Limpeza',
  picture: '🧽',
  sections: {
    Roupas: [
      ['Sabão em pó Casa Alva 1,6 kg', '🧺', 24.9, '1,6 kg', { now: 19.9, limit: 6 }],
      ['Sabão líquido Casa Alva 3 litros', '🫧', 39.9, '3 L', { club: [34.9] }],
      ['Amaciante Casa Alva 2 litros', '🧴', 16.9, '2 L'],
      ['Sabão em barra neutro', '🧼', 13.9, '5 un.'],
      ['Prendedores de roupa', '🧺', 7.9, '24 un.'],
    ],
    Casa: [
      ['Detergente neutro Casa Alva 500 ml', '🧴', 2.79, '500 ml', { tiers: [[6, 2.39]] }],
      ['Desinfetante de lavanda Casa Alva 2 litros', '🪣', 12.9, '2 L'],
      ['Água sanitária Casa Alva 2 litros', '🫧', 7.99, '2 L'],
      ['Esponja multiúso', '🧽', 6.49, '4 un.', { now: 4.99 }],
      ['Vassoura de cerdas macias', '🧹', 18.9, 'un', { pickUpOnly: true }],
      ['Balde 10 litros', '🪣', 16.9, '10 L'],
      ['Luva de borracha tamanho M', '🧤', 7.9, '1 par'],
      ['Desentupidor de pia', '🪠', 12.9, 'un'],
    ],
    Papéis: [
      ['Papel higiênico folha dupla Nuvem', '🧻', 24.9, '12 un.', { now: 19.9, tiers: [[2, 18.9]] }],
      ['Papel-toalha Nuvem', '🧻', 8.9, '2 un.'],
      ['Guardanapo Nuvem', '🧻', 4.49, '50 un.'],
    ],
    Utilidades: [
      ['Lâmpada LED 9 W', '💡', 9.9, 'un', { tiers: [[4, 8.49]] }],
      ['Pilha alcalina AA', '🔋', 19.9, '4 un.'],
      ['Lanterna compacta', '🔦', 34.9, 'un', { photo: 'lost' }],
      ['Vela branca', '🕯️', 8.9, '8 un.'],
      ['Jogo de talheres para dois', '🍴', 29.9, 'un'],
      ['Faca de cozinha 20 cm', '🔪', 42.9, 'un'],
      ['Pote de vidro 600 ml', '🫙', 17.9, 'un'],
      ['Vaso com muda de manjericão', '🪴', 14.9, 'un'],
      ['Girassol em vaso', '🌻', 24.9, 'un', { stock: 3 }],
    ],
  },
};

export const higiene: Department = {
  name: 'Higiene',
  picture: '🧴',
  sections: {
    Banho: [
      ['Sabonete de aveia Bem Cuidar 90 g', '🧼', 3.49, 'un', { tiers: [[6, 2.99]] }],
      ['Sabonete de lavanda Bem Cuidar 90 g', '🧼', 3.49, 'un', { tiers: [[6, 2.99]], sharesBarcode: true }],
      ['Sabonete líquido Bem Cuidar 250 ml', '🧴', 12.9, '250 ml'],
      ['Hidratante corporal Bem Cuidar 400 ml', '🧴', 24.9, '400 ml', { now: 19.9 }],
      ['Esponja de banho', '🧽', 8.9, 'un'],
      ['Desodorante aerosol 150 ml', '🧴', 17.9, '150 ml', { tiers: [[2, 15.9]] }],
    ],
    Cabelos: [
      ['Xampu Bem Cuidar 350 ml', '🧴', 18.9, '350 ml', { club: [15.9] }],
      ['Condicionador Bem Cuidar 350 ml', '🧴', 19.9, '350 ml', { club: [16.9] }],
      ['Pente de dentes largos', '🪮', 9.9, 'un'],
      ['Máscara de hidratação Bem Cuidar 300 g', '🧴', 26.9, 'un'],
      ['Óleo de coco para cabelos 100 ml', '🥥', 19.9, '100 ml'],
    ],
    'Higiene bucal': [
      ['Escova de dentes macia', '🪥', 11.9, '2 un.', { now: 8.9 }],
      ['Creme dental menta 90 g', '🌿', 5.49, 'un', { tiers: [[4, 4.69]] }],
      ['Creme dental clareador 70 g', '🪥', 9.9, 'un'],
      ['Enxaguante bucal 500 ml', '🧪', 22.9, '500 ml', { now: 18.9 }],
    ],
    Cuidados: [
      ['Aparelho de barbear', '🪒', 21.9, '3 un.'],
      ['Curativos adesivos', '🩹', 8.9, '20 un.'],
      ['Analgésico', '💊', 8.9, '10 un.', { limit: 3 }],
      ['Vitamina C efervescente', '🍊', 19.9, '10 un.'],
      ['Algodão 100 g', '☁️', 7.9, 'un'],
    ],
  },
};

export const pet: Department = {
  name: 'Pet',
  picture: '🐶',
  sections: {
    Cães: [
      ['Ração para cães adultos Amigo Fiel 10 kg', '🐶', 119.9, '10 kg', { now: 99.9, limit: 3 }],
      ['Ração para filhotes Amigo Fiel 3 kg', '🐶', 59.9, '3 kg'],
      ['Osso mastigável Amigo Fiel', '🦴', 9.9, '2 un.'],
      ['Sachê de carne para cães 100 g', '🥫', 3.49, 'un', { tiers: [[6, 2.99]] }],
      ['Tapete higiênico Amigo Fiel', '🐾', 54.9, '30 un.'],
      ['Xampu para cães Amigo Fiel 500 ml', '🧴', 27.9, '500 ml'],
      ['Coleira ajustável', '🐕', 34.9, 'un'],
    ],
    Gatos: [
      ['Ração para gatos castrados Amigo Fiel 3 kg', '🐱', 74.9, '3 kg'],
      ['Sachê de peixe para gatos 85 g', '🐟', 3.29, 'un', { tiers: [[6, 2.79]] }],
      ['Areia sanitária Amigo Fiel 4 kg', '🐈', 17.9, '4 kg'],
      ['Arranhador compacto', '🐈', 89.9, 'un', { now: 74.9, pickUpOnly: true }],
      ['Petisco de salmão para gatos 40 g', '🐟', 9.9, 'un'],
    ],
    Pássaros: [['Mistura de sementes para pássaros 500 g', '🐦', 11.9, 'un']],
  },
};
