/** Other words that customers search for. All words here are singular and without accents. */
export const synonyms: Record<string, string> = {
  xampu: 'shampoo',
  mucarela: 'mussarela',
  mexerica: 'tangerina',
  biscoito: 'bolacha',
  espaguete: 'macarrao',
  penne: 'macarrao',
};

/** Words that find all products of a department or section. */
export const groupWords: Record<string, string> = {
  Açougue: 'carne',
  Aves: 'frango',
  'Peixes e frutos do mar': 'peixe',
  Frutas: 'fruta',
  Verduras: 'verdura',
  Legumes: 'legume',
  Bebidas: 'bebida',
};
