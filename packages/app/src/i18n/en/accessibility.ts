/**
 * Holds the English accessibility texts as nested plain objects, which the export at the end joins
 * under `screen` and `component`. Each leaf is a string, and the keys that lead to it are its only
 * identification, so renaming or moving a key changes the path to the text while new wording
 * doesn't. Names in double braces, such as `{{ name }}`, are placeholders: they stand in the
 * strings literally, and nothing here fills them in. `select_store` and `select_unit` repeat the
 * same search, state and city texts as separate strings, so a change to one has to be made in the
 * other to keep them alike.
 */
const screen = {
  auth: {
    components: {
      username_form: {
        username_input: 'Enter your e-mail, CPF or CNPJ',
        username_button: 'Confirm username',
      },
      password_form: {
        password_input: 'Enter your password',
        password_button: 'Confirm password and log in',
      },
    },
  },
  club: {
    home: {
      components: {
        offersView: {
          activated: 'See the activated offers',
          exclusive: 'See the exclusive offers',
          general: 'See the general offers',
        },
      },
    },
    club_shopping_list_details: { add_item_button: 'Add item to the list' },
  },
  tutorial: {
    components: {
      choose_action: {
        buy_online: 'Buy online',
        see_offers: 'View physical store offers',
        finish_tutorial: 'Finish tutorial',
      },
    },
  },
  delivery_type: { at_home: 'Receive at home', at_store: 'Pick up at the store' },
  select_store: {
    components: {
      search: 'Search for a store',
      selected_state: 'Choose the state {{ name }}',
      selected_city: 'Choose the city {{ name }}',
      selected_store: 'Choose the store {{ name }}',
    },
  },
  select_unit: {
    components: {
      search: 'Search for a store',
      selected_state: 'Choose the state {{ name }}',
      selected_city: 'Choose the city {{ name }}',
    },
  },
  order_history: { components: { order_list: { order: 'Order number: {{ id }}' } } },
  my_profile: { confirm_button: 'Confirm', cancel_button: 'Cancel' },
  barcode_scanner: {
    manual_barcode: { input: 'Type the barcode', button: 'Search by barcode' },
  },
};

/**
 * Equal wording isn't shared between entries. 'Contact the store' stands under
 * `recovery_methods.store_links`, `store_contacts.links` and `store_contacts_in_forms.button`, and
 * editing one leaves the other two as they were. Equal keys needn't have equal wording either:
 * `lists` is 'See my shopping lists' in `club_menu_list` but 'See my lists' in
 * `ecommerce_menu_list`. Placeholder names belong to the single text, for example `combo_name` for
 * a combo, `method` for a recovery method and `page` for a page, so a translation has to keep the
 * name exactly. Some are written without inner spaces, as in `{{name}}` and `{{method}}`.
 */
const component = {
  products_carousel: {
    featured_combo_item: {
      add_to_cart: 'Add combo {{ combo_name }} to cart',
      combo_details: 'Details of combo {{ combo_name }}',
    },
  },
  spinner: 'Loading',
  accordion: { title_container_button: 'Show or hide details', icon: 'Arrow', body_container: 'Details' },
  address_bottom_sheet: { container: 'Choose an address' },
  address_item: {
    address_radio_button: 'Use this address',
    more_icon_button: 'Edit or delete the address',
    address_item_list_item: 'Address',
  },
  address_button: {
    button: 'Change the address',
    street_and_address_number: 'Street and number',
    neighborhood: 'Neighborhood',
  },
  address_form: {
    postal_code: 'Enter the postal code',
    city_name: 'Enter the city',
    state_name: 'Enter the state',
    neighborhood: 'Enter the neighborhood',
    street_name: 'Enter the street or avenue',
    address_number: 'Enter the number',
    address_complement: 'Enter the complement',
    icon_button: { home: 'Mark as home', work: 'Mark as work', other: 'Mark as other' },
  },
  address_list: { add_new_address: 'Add an address' },
  add_to_cart: {
    increment_button: 'Add to cart',
    decrement_button: 'Decrease the quantity',
    increment_styled_button: 'Increase the quantity',
    decrement__styled_button: 'Remove one unit',
    total_text: 'Quantity in the cart',
  },
  button: { styled_button: 'Button', styled_button_text: 'Button text' },
  card_form_sheet: {
    card_number_input: 'Enter the card number',
    name_input: 'Enter the name on card',
    expiration_date_input: 'Enter the expiry date of the card',
    card_cvv_input: 'Enter the CVV, the security code',
    cpf_input: "Enter the card holder's CPF",
    birthday_input: "Enter the card holder's date of birth",
    submit_button: 'Continue with this card',
  },
  carousel: { flatlist: 'Carousel' },
  checkbox: {
    button: 'Check or uncheck',
    container: 'Checkbox',
    text_input: 'Checkbox text',
    label: 'checkbox: {{name}}',
  },
  club: { home: { unit_select: 'Change the club store' } },
  not_logged_in_screen: { enter_or_register: 'Enter or register' },
  negative_screen: { button: 'Keep shopping' },
  forget_password: {
    label: 'I forgot my password',
    recovery_methods: {
      email: 'Get the code by e-mail',
      sms: 'Get the code by SMS',
      input: 'Confirm the e-mail or mobile number of your account',
      button: 'Send the code',
      token_input: 'Enter the code you received',
      confirm_token: 'Resend the code',
      store_links: 'Contact the store',
      incorrect: 'This is not my {{method}}',
    },
  },
  password_field: { show: 'Show password', hide: 'Hide password' },
  new_password: {
    input: 'Enter the new password',
    input_again: 'Enter the new password again',
    button: 'Confirm the new password',
  },
  main_menu: {
    components: {
      all_menu_tab: { chose_bottom_button: 'Open this part of the menu' },
      top_menu_list: { config: 'Open the settings' },
      club_menu_list: {
        orders: 'See my orders',
        assistente: 'Open the assistant',
        addresses: 'See my addresses',
        lists: 'See my shopping lists',
        ExternalLink1: 'Open an external site',
        economizer: 'See how much I saved',
        points: 'See my points',
        cashback: 'See my cashback',
        FlyersScreen: 'See the flyers',
      },
      ecommerce_menu_list: {
        department: 'See the departments',
        shopping_lists: 'See my shopping lists',
        orders: 'See my orders',
        categories: 'See the categories',
        lists: 'See my lists',
        FlyersScreen: 'See the flyers',
      },
      expanded_menu: { logout: 'Log out', login: 'Log in' },
    },
  },
  terms_and_conditions: { button: 'I have read and accept the terms' },
  store_contacts: { back_button: 'Back', links: 'Contact the store' },
  tutorial_button: { container: 'See the tutorial', icon_button: 'Open the tutorial' },
  dropdown_button: { button: 'More options' },
  tooltip: { button: 'More information' },
  pagination: { page: 'Page {{ page }}' },
  month_selector: { left: 'Previous month', right: 'Next month' },
  flyer: { zoom: 'Enlarge page {{ page }}' },
  swiper: { skip_all_tutorial: 'Skip all tutorial', next_button: 'Next page' },
  offer: { activate_discount: 'Activate Discount' },
  store_contacts_in_forms: { button: 'Contact the store' },
  add_to_cart_new: {
    not_logged: { cancel: 'Cancel', continue: 'Log in to continue' },
    decrement_button: 'Decrease the quantity',
    text_input: 'Quantity',
    increment_button: 'Increase the quantity',
  },
  filter: { button: 'Filters' },
  range_slider: { from: 'from', to: 'up to' },
  search_bar: { voice: 'Search by voice', speak_again: 'Speak again', barcode: 'Read the barcode' },
};

/**
 * The two groups stay in branches of their own because both have a `club` key. Spread into one
 * object, the later `club` would replace the earlier one whole: with `component` last,
 * `club.home.unit_select` would remain, while the `offersView` texts and
 * `club_shopping_list_details` would be gone. A full path therefore begins with the branch:
 * `accessibility.component.pagination.page` gives 'Page {{ page }}', braces included, which reads
 * 'Page 3' once 3 is put in. The leaves have the inferred type `string`, not their literal text,
 * so other wording leaves the object's type alone, but an added, removed or renamed key changes
 * it.
 */
export const accessibility = { screen, component };
