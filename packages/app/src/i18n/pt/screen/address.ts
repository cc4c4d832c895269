/**
 * Portuguese texts for choosing how and where purchases are received: home delivery or store
 * pickup, address search, the address form, the map and the saved addresses. The objects hold no
 * logic, and index.ts gives each one its own key in the screen tree. The labels for home, work and
 * other stand in both address and addressForm, so a change of wording has to be made twice to keep
 * the screens alike.
 */
export const deliveryType = {
  title: 'Como você quer receber suas compras?',
  at_home_title: 'Receber em casa',
  at_home_subtitle: 'A gente leva as compras até você.',
  in_store_title: 'Retirar na loja',
  in_store_subtitle: 'Deixamos tudo separado para você buscar.',
};

/**
 * The two search placeholders are not interchangeable: search_placeholder invites a CEP or an
 * address, while search_cep_placeholder asks for a CEP alone. Choose by what the field accepts.
 */
export const address = {
  receive_at_home: 'Informe o seu endereço',
  receive_in_store: 'Busque pelas lojas mais próximas',
  subtitle: 'Informe o seu endereço para encontrar as lojas mais próximas de você',
  search_placeholder: 'Digite o seu CEP ou endereço',
  search_cep_placeholder: 'Digite o seu CEP',
  use_current_location: 'Usar minha localização atual',
  fill_address: 'Preencher o endereço',
  list_stores: 'Lista de lojas',
  home: 'Casa',
  work: 'Trabalho',
  other: 'Outro',
  not_found: 'Não encontrou o seu endereço?',
  empty: 'O termo ou endereço pesquisado não foi encontrado.',
};

/**
 * An asterisk inside a label marks a field the user must fill; complement has none and therefore
 * no validation text. max_number takes its limit from the caller, so a max of 10 reads "Máximo de
 * 10 caracteres". The two no_stores messages differ in the way out they offer: the no_pickup
 * variant leaves out store pickup, which would be a dead end where no store offers it.
 */
export const addressForm = {
  address: 'Endereço',
  title: 'Novo endereço',
  edit_title: 'Meu endereço',
  postal_code: 'CEP*:',
  city: 'Cidade*:',
  state: 'Estado*:',
  neighborhood: 'Bairro*:',
  street: 'Rua/Avenida*:',
  number: 'Nº*:',
  complement: 'Complemento:',
  address_type: 'Marcar este endereço como*:',
  home: 'Casa',
  work: 'Trabalho',
  other: 'Outro',
  save: 'Salvar o endereço',
  postal_code_not_found: 'CEP não encontrado.',
  validation: {
    postal_code_required: 'Informe o cep.',
    postal_code_min: 'CEP inválido.',
    city: 'Informe a cidade.',
    neighborhood: 'Informe o bairro.',
    street: 'Informe a rua ou avenida.',
    number: 'Informe o número.',
    max_number: 'Máximo de {{max}} caracteres',
    type: 'Informe o tipo de endereço.',
  },
  no_stores_title: 'O endereço selecionado está fora do alcance de entrega',
  no_stores_message:
    'Infelizmente, não entregamos na área do seu endereço.\n\nTente outro endereço ou selecione uma loja para retirada.',
  no_stores_message_no_pickup:
    'Infelizmente, não entregamos na área do seu endereço.\n\nTente outro endereço.',
  fill_another_address: 'Preencha outro endereço',
  select_store_pickup: 'Selecione uma loja para retirada',
  save_error: 'Ocorreu um erro ao salvar o endereço. Tente novamente.',
  not_found: 'Endereço não encontrado. Tente novamente.',
};

export const addressMap = {
  title: 'Selecionar endereço',
  confirm: 'Confirmar endereço',
  error_address: 'Não foi possível encontrar o endereço. Tente novamente.',
  error_geolocation: 'Não foi possível obter sua localização. Tente novamente.',
  error_invalid_location: 'O endereço está fora da área de entrega',
};

/**
 * Two separate refusals protect the saved addresses: delete_last_address says that at least one
 * must remain, and cannot_delete_address says that the main one cannot be deleted. main_success
 * confirms that another address became the main one.
 */
export const myAddresses = {
  title: 'Meus endereços',
  main_success: 'O endereço principal foi alterado com sucesso',
  delete_success: 'O endereço foi excluído com sucesso',
  delete_last_address: 'Você precisa possuir um endereço',
  cannot_delete_address: 'Não é possível deletar o endereço principal.',
  confirm_sheet_title: 'Gerenciar endereço',
};
