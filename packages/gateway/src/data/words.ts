/** What customers also call a thing. The words on both sides are singular and without accents. */
export const otherNames: Record<string, string> = {
  xampu: 'shampoo',
  mucarela: 'mussarela',
  mexerica: 'tangerina',
  biscoito: 'bolacha',
  espaguete: 'macarrao',
  penne: 'macarrao',
};

/** Words for a whole counter, by the department or section that it is. */
export const counterWords: Record<string, string> = {
  Açougue: 'carne',
  Aves: 'frango',
  'Peixes e frutos do mar': 'peixe',
  Frutas: 'fruta',
  Verduras: 'verdura',
  Legumes: 'legume',
  Bebidas: 'bebida',
};
