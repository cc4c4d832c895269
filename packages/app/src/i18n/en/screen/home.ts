/**
 * Holds the texts of the home screen and the department list. item and items are separate keys, so
 * the caller picks one by count: 1 takes item, 2 takes items.
 */
export const home = {
  rounded_departments: {
    may_interest_you: 'You may like',
  },
  delivery_at: 'Delivery at {{location}}',
  pickup_at: 'Pickup at {{location}}',
  button_redirect_to_login: 'Login or register',
  description_redirect_to_login: '**Login** or **register** to use all the features of the application.',
  terms_condiction_title: 'Terms and conditions',
  terms_condiction_confirm: 'I have read and accept',
  close_terms_condiction: 'Close',
  item: 'item',
  items: 'items',
  search_product_placeholder: 'Search for products',
  login_select_address: 'Log in to choose an address',
  title_web: 'Online supermarket',
};

/**
 * The search text here is for departments; product search has its own placeholder in home.
 */
export const department = {
  title: 'Departments',
  search_placeholder: 'Search departments',
};
