/**
 * Portuguese labels that describe controls to people using a screen reader, for elements such as
 * icons and inputs whose purpose may not be clear from visible text. Texts tied to one screen are
 * in screen, those for reusable pieces in component, and the last line joins both into the single
 * export. Nothing is computed here: the caller picks a key and supplies the values for any
 * placeholder.
 */
const screen = {
  auth: {
    components: {
      username_form: {
        username_input: 'Informe o e-mail, CPF ou CNPJ',
        username_button: 'Confirmar usuário',
      },
      password_form: { password_input: 'Informe a senha', password_button: 'Confirmar senha e entrar' },
    },
  },
  club: {
    home: {
      components: {
        offersView: {
          activated: 'Ver as ofertas ativas do clube',
          exclusive: 'Ver as ofertas personalizadas do clube',
          general: 'Ver as ofertas gerais do clube',
        },
      },
    },
    club_shopping_list_details: { add_item_button: 'Adicionar item à lista' },
  },
  tutorial: {
    components: {
      choose_action: {
        buy_online: 'Comprar online',
        see_offers: 'Ver ofertas da loja física',
        finish_tutorial: 'Finalizar tutorial',
      },
    },
  },
  delivery_type: { at_home: 'Receber em casa', at_store: 'Retirar na loja' },
  select_store: {
    components: {
      search: 'Buscar loja',
      selected_state: 'Escolher o estado {{ name }}',
      selected_city: 'Escolher a cidade {{ name }}',
      selected_store: 'Escolher a loja {{ name }}',
    },
  },
  select_unit: {
    components: {
      search: 'Buscar loja',
      selected_state: 'Escolher o estado {{ name }}',
      selected_city: 'Escolher a cidade {{ name }}',
    },
  },
  order_history: { components: { order_list: { order: 'Pedido número: {{ id }}' } } },
  my_profile: { confirm_button: 'Confirmar', cancel_button: 'Cancelar' },
  barcode_scanner: {
    manual_barcode: { input: 'Digite o código de barras', button: 'Buscar pelo código de barras' },
  },
};

/**
 * Keys come in mixed styles, such as ExternalLink1, FlyersScreen, assistente and
 * decrement__styled_button with its double underscore. They are matched letter by letter, so
 * tidying one here without its users loses the label. The club and ecommerce menus are separate
 * lists, and the same key may differ between them: lists reads "Ver minhas listas de compras" in
 * the first and "Ver minhas listas" in the second.
 */
const component = {
  products_carousel: {
    featured_combo_item: {
      add_to_cart: 'Adicionar combo {{ combo_name }} ao carrinho',
      combo_details: 'Detalhes do combo {{ combo_name }}',
    },
  },
  spinner: 'Carregando',
  accordion: {
    title_container_button: 'Mostrar ou ocultar detalhes',
    icon: 'Seta',
    body_container: 'Detalhes',
  },
  address_bottom_sheet: { container: 'Escolha um endereço' },
  address_item: {
    address_radio_button: 'Usar este endereço',
    more_icon_button: 'Editar ou excluir o endereço',
    address_item_list_item: 'Endereço',
  },
  address_button: {
    button: 'Trocar o endereço',
    street_and_address_number: 'Rua e número',
    neighborhood: 'Bairro',
  },
  address_form: {
    postal_code: 'Informe o CEP',
    city_name: 'Informe a cidade',
    state_name: 'Informe o estado',
    neighborhood: 'Informe o bairro',
    street_name: 'Informe a rua ou avenida',
    address_number: 'Informe o número',
    address_complement: 'Informe o complemento',
    icon_button: { home: 'Marcar como casa', work: 'Marcar como trabalho', other: 'Marcar como outro' },
  },
  address_list: { add_new_address: 'Adicionar um endereço' },
  add_to_cart: {
    increment_button: 'Adicionar ao carrinho',
    decrement_button: 'Diminuir a quantidade',
    increment_styled_button: 'Aumentar a quantidade',
    decrement__styled_button: 'Tirar uma unidade',
    total_text: 'Quantidade no carrinho',
  },
  button: { styled_button: 'Botão', styled_button_text: 'Texto do botão' },
  card_form_sheet: {
    card_number_input: 'Informe o número do cartão',
    name_input: 'Informe o nome impresso no cartão',
    expiration_date_input: 'Informe a validade do cartão',
    card_cvv_input: 'Informe o CVV, o código de segurança',
    cpf_input: 'Informe o CPF do titular',
    birthday_input: 'Informe a data de nascimento do titular',
    submit_button: 'Avançar com este cartão',
  },
  carousel: { flatlist: 'Carrossel' },
  checkbox: {
    button: 'Marcar ou desmarcar',
    container: 'Caixa de seleção',
    text_input: 'Texto da caixa de seleção',
    label: 'caixa de seleção: {{name}}',
  },
  club: { home: { unit_select: 'Trocar a loja do clube' } },
  not_logged_in_screen: { enter_or_register: 'Entre ou cadastre-se' },
  negative_screen: { button: 'Continuar comprando' },
  forget_password: {
    label: 'Esqueci minha senha',
    recovery_methods: {
      email: 'Receber o código por e-mail',
      sms: 'Receber o código por SMS',
      input: 'Confirme o e-mail ou o celular do cadastro',
      button: 'Enviar o código',
      token_input: 'Informe o código recebido',
      confirm_token: 'Reenviar o código',
      store_links: 'Falar com a loja',
      incorrect: 'Esse não é meu {{method}}',
    },
  },
  password_field: { show: 'Mostrar senha', hide: 'Ocultar senha' },
  new_password: {
    input: 'Informe a nova senha',
    input_again: 'Informe a nova senha novamente',
    button: 'Confirmar a nova senha',
  },
  main_menu: {
    components: {
      all_menu_tab: { chose_bottom_button: 'Abrir esta parte do menu' },
      top_menu_list: { config: 'Abrir as configurações' },
      club_menu_list: {
        orders: 'Ver minhas compras',
        assistente: 'Abrir o assistente',
        addresses: 'Ver meus endereços',
        lists: 'Ver minhas listas de compras',
        ExternalLink1: 'Abrir um site externo',
        economizer: 'Ver quanto economizei',
        points: 'Ver meus pontos',
        cashback: 'Ver meu cashback',
        FlyersScreen: 'Ver os encartes',
      },
      ecommerce_menu_list: {
        department: 'Ver os departamentos',
        shopping_lists: 'Ver minhas listas de compras',
        orders: 'Ver minhas compras',
        categories: 'Ver as categorias',
        lists: 'Ver minhas listas',
        FlyersScreen: 'Ver os encartes',
      },
      expanded_menu: { logout: 'Sair da conta', login: 'Entrar na conta' },
    },
  },
  terms_and_conditions: { button: 'Li e aceito os termos' },
  store_contacts: { back_button: 'Voltar', links: 'Falar com a loja' },
  tutorial_button: { container: 'Ver o tutorial', icon_button: 'Abrir o tutorial' },
  dropdown_button: { button: 'Mais opções' },
  tooltip: { button: 'Mais informações' },
  pagination: { page: 'Página {{ page }}' },
  month_selector: { left: 'Mês anterior', right: 'Próximo mês' },
  flyer: { zoom: 'Ampliar a página {{ page }}' },
  swiper: { skip_all_tutorial: 'Pular todo o tutorial', next_button: 'Próxima página' },
  offer: { activate_discount: 'Ativar desconto' },
  store_contacts_in_forms: { button: 'Falar com a loja' },
  filter: { button: 'Filtros' },
  range_slider: { from: 'a partir de', to: 'até' },
  search_bar: { voice: 'Buscar por voz', speak_again: 'Falar de novo', barcode: 'Ler o código de barras' },
};

/**
 * Shorthand makes the constant names the first part of each path, so
 * accessibility.component.spinner gives "Carregando". Both objects must be declared above this
 * line, because it reads them as the module loads.
 */
export const accessibility = { screen, component };
