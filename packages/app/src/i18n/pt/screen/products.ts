/**
 * Supplies the Portuguese texts for a product's page and for a combo's page. Names in double
 * braces are filled in at run time and have to match the English text's names, or the table test
 * fails. The club_sale texts come in three forms, for a maximum, a minimum or both: with 3, 6 and
 * "un", mix_max_units ends in "entre 3 e 6 un". The space that begins kg_price keeps the unit
 * apart from a price put before it.
 */
export const productDetails = {
  title: 'Detalhes do produto',
  breadcrumbs: 'Início/{{department}}/{{product_name}}',
  description: 'Confira aqui o preço do produto: {{product_name}}. {{product_description}}',
  add_to_cart: 'Adicionar ao carrinho',
  subtotal_label: 'Subtotal:',
  common_product_info:
    '* Imagens meramente ilustrativas.\r\n* Preço e disponibilidade podem mudar até a separação da compra.\r\n* Produtos de peso variável podem ter o valor ajustado na separação.',
  additional_info: 'Informações adicionais',
  similar_products: 'Produtos similares',
  limit_reached: 'Você chegou ao limite deste produto por compra.',
  not_sold: 'Esta loja não vende este produto',
  wholesale_price_description: '{{price}} a partir de {{minimunQuantity}} {{measure}}',
  kg_price: ' /kg',
  club_sale: {
    expiration_date: '* Oferta válida até {{expirationDate}}, ou enquanto durarem os estoques.',
    max_units_description:
      '* Oferta válida para o máximo de {{maxUnits}} unidades do produto para cada CPF/CNPJ.',
    min_units_description:
      '* Oferta válida para o mínimo de {{minUnits}} unidades do produto para cada CPF/CNPJ.',
    mix_max_units_description:
      '* Oferta válida para o mínimo de {{minUnits}} e máximo de {{maxUnits}} unidades do produto para cada CPF/CNPJ.',
    subtotal_text: 'Desconto de {{discount}} aplicado a {{units}} unidades.',
    max_units: '{{price}} até {{maxUnits}} {{measure}}',
    min_units: '{{price}} a partir de {{minUnits}} {{measure}}',
    mix_max_units: '{{price}} entre {{minUnits}} e {{maxUnits}} {{measure}}',
  },
};

/**
 * The last line of common_info differs from the product's: the combo price holds only when all its
 * items are bought together. "\r\n" splits the note into three lines.
 */
export const combo = {
  add_to_cart: 'Adicionar combo ao carrinho',
  common_info:
    '* Imagens meramente ilustrativas.\r\n* Preço e disponibilidade podem mudar até a separação da compra.\r\n* O preço do combo vale para a compra de todos os itens juntos.',
  additional_info: 'Informações adicionais',
  products: 'Produtos do combo',
  added_to_cart: 'Combo adicionado ao carrinho',
  not_found: 'Não encontramos este combo',
  breadcrumbs: 'Início/{{combo_name}}',
};
