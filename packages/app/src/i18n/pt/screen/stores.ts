/**
 * Provides the Portuguese texts for choosing a store by state, city or name, and for the pages
 * about the stores. The pair store_one and store_other holds only the noun, without a number, and
 * doesn't use the _plural ending found in other tables. Each kind of empty list has its own text,
 * and the one for a postal code repeats the code that was searched.
 */
export const selectStore = {
  title: 'Escolha a loja',
  title_state: 'Escolha o estado',
  title_city: 'Escolha a cidade',
  search_placeholder: 'Buscar por nome da loja',
  search_placeholder_state: 'Buscar por estado',
  search_placeholder_city: 'Buscar por cidade',
  empty_postal_code: 'Nenhuma loja foi encontrada para o CEP {{code}}',
  empty_location: 'Nenhuma loja foi encontrada perto de você',
  empty: 'Nenhuma loja foi encontrada',
  empty_city: 'Nenhuma cidade foi encontrada',
  empty_state: 'Nenhum estado foi encontrado',
  error: 'Não foi possível carregar as lojas. Tente novamente.',
  store_one: 'loja',
  store_other: 'lojas',
  location_error: 'Não foi possível obter sua localização',
};

/**
 * Many texts equal those of selectStore but are separate copies, so a new wording has to be made
 * in both. Only this group has the choice of a chain and the three ways to find a store.
 */
export const selectUnit = {
  title: 'Escolha a loja',
  title_state: 'Escolha o estado',
  title_city: 'Escolha a cidade',
  title_flag: 'Escolha a rede',
  search_placeholder: 'Buscar por nome da loja',
  search_placeholder_state: 'Buscar por estado',
  search_placeholder_city: 'Buscar por cidade',
  empty: 'Nenhuma loja foi encontrada',
  empty_city: 'Nenhuma cidade foi encontrada',
  empty_state: 'Nenhum estado foi encontrado',
  error: 'Não foi possível carregar as lojas. Tente novamente.',
  store_one: 'loja',
  store_other: 'lojas',
  location_error: 'Não foi possível obter sua localização',
  find_by_proximity: 'Encontrar lojas por proximidade',
  find_by_state: 'Encontrar lojas por estado',
  find_by_city: 'Encontrar lojas por cidade',
};

export const storeCity = {
  title: 'Escolha a cidade',
  search_placeholder: 'Buscar por cidade',
  amount_stores: '{{amount}} lojas',
  use_current_location: 'Usar minha localização atual',
};

export const stores = {
  title: 'Nossas lojas',
};

export const storeDetails = {
  info_header: 'Informações da loja',
  club_cta: 'Ver ofertas',
  ecommerce_cta: 'Comprar online',
  contacts: {
    title: 'Contato',
    phone: 'Telefone',
    whatsapp: 'WhatsApp',
    email: 'E-mail',
  },
  hours_title: 'Horário de funcionamento',
  closed: 'Fechado',
};
