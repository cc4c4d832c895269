/**
 * Portuguese texts for the home and department screens. item and items carry no number and have no
 * _plural pair, so the caller has to choose the form and place the count itself.
 */
export const home = {
  rounded_departments: {
    may_interest_you: 'Pode interessar',
  },
  delivery_at: 'Entregar em {{location}}',
  pickup_at: 'Retirar em {{location}}',
  button_redirect_to_login: 'Entrar ou se cadastrar',
  description_redirect_to_login:
    '**Entre** ou **cadastre-se** para utilizar todos os recursos do aplicativo.',
  terms_condiction_title: 'Termos e condições',
  terms_condiction_confirm: 'Li e aceito',
  close_terms_condiction: 'Fechar',
  item: 'item',
  items: 'itens',
  search_product_placeholder: 'Buscar produtos',
  login_select_address: 'Entre para escolher o endereço',
  title_web: 'Supermercado online',
};

export const department = {
  title: 'Departamentos',
  search_placeholder: 'Buscar departamentos',
};
