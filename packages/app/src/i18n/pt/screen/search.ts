/**
 * Holds the Portuguese texts for finding products, by words or by barcode. A search without
 * results quotes the term, while filter.title is for filters that leave nothing over. Under
 * order_by_options some orders have two keys with the same text, such as lower_price and
 * smaller_price, or alphabetical_asc and alphabetically_asc. Change such a pair together, or the
 * same order will show under two names.
 */
export const search = {
  title: 'Busca',
  breadcrumbs: 'Início/{{path}}',
  not_found_title: 'Não encontramos resultados para “{{ term }}”',
  not_found_subtitle: 'Confira se a palavra está certa ou tente outra busca.',
  error_search: 'Não foi possível buscar os produtos. Tente novamente.',
  error_get_more_products: 'Não foi possível carregar mais produtos. Tente novamente.',
  search_placeholder: 'Buscar produtos',
  filter: {
    title: 'Nenhum produto encontrado',
    subtitle: 'Mude os filtros ou procure em outro departamento.',
    orderBy: 'Ordenar por',
    prices: 'Preço',
    brands: 'Marcas',
    apply_button: 'Aplicar',
    clear_button: 'Limpar',
    order_by_options: {
      relevance: 'Relevância',
      lower_price: 'Menor preço',
      higher_price: 'Maior preço',
      smaller_price: 'Menor preço',
      bigger_discount: 'Maior desconto',
      alphabetical_desc: 'De Z a A',
      alphabetical_asc: 'De A a Z',
      alphabetically_desc: 'De Z a A',
      alphabetically_asc: 'De A a Z',
    },
  },
};

/**
 * Three failures have their own texts: not_found when the camera has read no code, error_scan when
 * the search for a code failed, and not_found_scan when the search worked but no product has it.
 * The last two repeat the code, so it has to be passed as a parameter.
 */
export const barcodeScanner = {
  title: 'Código de barras',
  manual_type_title: 'Buscar pelo código',
  not_found: 'Nenhum código foi lido. Aproxime a câmera ou digite o código.',
  info_title: 'Como ler o código',
  info_description:
    'Aponte a câmera para o código de barras do produto, em um lugar bem iluminado. Se a leitura falhar, digite o código.',
  manual_type: 'Digitar o código',
  search_rules: 'Digite todos os números do código de barras',
  search_rules_empty: 'Digite o código de barras',
  error_scan: 'Não foi possível buscar o código de barras {{code}}',
  not_found_scan: 'Nenhum produto encontrado com o código {{code}}',
  search_product: 'Buscar produto',
  inactive_camera: 'Câmera desativada',
  inactive_camera_message:
    'Para ler o código de barras, permita o uso da câmera nas configurações do aparelho.',
};
