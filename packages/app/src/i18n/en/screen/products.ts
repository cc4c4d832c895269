/**
 * Holds the texts of the product and combo pages. Under club_sale, both the descriptions and the
 * short price lines come in three forms, for a maximum, a minimum or both, and the caller picks by
 * which limits the offer has. With price R$ 5, minUnits 3, maxUnits 6 and measure un,
 * mix_max_units reads "R$ 5 between 3 and 6 un". Slot names must be passed exactly as spelled,
 * including minimunQuantity.
 */
export const productDetails = {
  title: 'Product details',
  breadcrumbs: 'Home/{{department}}/{{product_name}}',
  description: 'Check product price: {{product_name}}. {{product_description}}',
  add_to_cart: 'Add to cart',
  subtotal_label: 'Subtotal:',
  common_product_info:
    '* Pictures are for illustration only.\r\n* Price and availability may change until your order is packed.\r\n* Products sold by weight may have their price adjusted when we pack them.',
  additional_info: 'Additional information',
  similar_products: 'Similar products',
  limit_reached: "You've reached this product's limit per order.",
  not_sold: 'This store doesn’t sell this product',
  wholesale_price_description: '{{price}} from {{minimunQuantity}} {{measure}}',
  kg_price: ' /kg',
  club_sale: {
    expiration_date: '* Offer valid until {{expirationDate}}, or while supplies last.',
    max_units_description: '* Offer valid for maximum {{maxUnits}} product units for each CPF/CNPJ.',
    min_units_description: '* Offer valid for minimum {{minUnits}} product units for each CPF/CNPJ.',
    mix_max_units_description:
      '* Offer valid for minimum {{minUnits}} and maximum {{maxUnits}} product units for each CPF/CNPJ.',
    max_units: '{{price}} until {{maxUnits}} {{measure}}',
    min_units: '{{price}} from {{minUnits}} {{measure}}',
    mix_max_units: '{{price}} between {{minUnits}} and {{maxUnits}} {{measure}}',
  },
};

/**
 * The breadcrumb has two levels, with no department between Home and the combo name. In
 * common_info, \r\n starts each note on a new line.
 */
export const combo = {
  add_to_cart: 'Add combo to cart',
  common_info:
    '* Pictures are for illustration only.\r\n* Price and availability may change until your order is packed.\r\n* The combo price is valid when all items are bought together.',
  additional_info: 'Additional information',
  products: 'Products in this combo',
  added_to_cart: 'Combo added to cart',
  not_found: "We couldn't find this combo",
  breadcrumbs: 'Home/{{combo_name}}',
};
