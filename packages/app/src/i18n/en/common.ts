/**
 * Supplies the shared texts of the en locale as plain constants, with no logic of its own. The
 * locale's index gathers these exports into one object, so an export name becomes the first part
 * of a lookup path, as in errors.postal_code. Words in double braces, such as {{date}} or
 * {{limit}}, are slots for values given at display time, and their names must match the names of
 * the values passed in.
 */
export const title = 'Boas compras!';

export const lang = 'en';

export const description = {
  part1: 'Ofertas fresquinhas todos os dias.',
  part2: 'Do mercado para a sua casa.',
  part3: 'Offer valid at {{date}}.',
};

/**
 * The two lists differ in form. weekdays is an array of eight: positions 0 to 6 run from Sunday to
 * Saturday and position 7 is the holidays label, so its length is not the number of days in a
 * week. months is one string that has to be split on commas, without spaces, which puts January at
 * 0 and December at 11.
 */
export const date = {
  weekdays: ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Holidays'],
  months: 'January,February,March,April,May,June,July,August,September,October,November,December',
  today: 'Today',
  tomorrow: 'Tomorrow',
};

/**
 * With limit 5, product_exceeds_sale_limit reads "Sale limited to 5 unities".
 */
export const errors = {
  location_permission: 'Our app does not have location permission, please grant us it to proceed',
  reverse_geocoding: 'It was not possible to recover the address based in your location',
  postal_code: 'Postal code not found',
  unexpected: 'An unexpected error occurred, please try again later',
  no_answer: 'There was no answer. Check your connection and try again.',
  google_key_missing: 'No Google Key was informed',
  no_search_term: 'No search term informed',
  google_maps_not_initilized: 'Google maps API not initilized, please try again later',
  product_out_of_stock: 'Bad news! Product out of stock!',
  external_sales_blocked: 'Store currently closed for purchases.',
  product_exceeds_sale_limit: 'Sale limited to {{limit}} unities',
  no_white_space: 'Need to fill in the field.',
  max_characters: 'Max characters',
  invalid_form: 'Invalid form',
  session_end: 'Your session has ended. Log in again to go on.',
};

export const common = {
  use_biometric: 'I would like to save my biometric data',
  seo: {
    description:
      'Have you ever thought about shopping online? Buy online at {{domain}} without leaving home and receive all the products you need, wherever you want!',
  },
  password_forms: {
    password: {
      label: 'Password:',
      placeholder: 'Enter your password',
      validation: { required: 'Enter the password.', invalid: 'Incorrect password.' },
    },
    current_password: {
      label: 'Current password:',
      placeholder: 'Enter your current password',
      validation: { required: 'Enter the current password.', incorrect: 'Incorrect current password.' },
    },
    new_password: {
      label: 'New password:',
      placeholder: 'Enter the new password',
      rules: 'Contain at least 8 characters',
      no_white_space: 'It is not possible to add blanks.',
      validation: {
        does_not_equals: 'The new password cannot be the same as the old one.',
        required: 'Enter the new password.',
        required_rules: 'Password must meet minimum requirements.',
      },
    },
    confirm_password: {
      label: 'Confirm password:',
      placeholder: 'Enter the password again',
      validation: { required: 'Confirm the password.', does_not_match: "Passwords don't match." },
    },
  },
};

/**
 * Keys follow Date.getDay(), so 0 is Sunday and 3 is Wednesday. Unlike date.weekdays, there is no
 * entry 7.
 */
export const weekdays = {
  0: 'Sunday',
  1: 'Monday',
  2: 'Tuesday',
  3: 'Wednesday',
  4: 'Thursday',
  5: 'Friday',
  6: 'Saturday',
};

/**
 * '5xx' is a literal key and not a pattern: a status of 500 has to be turned into '5xx' before the
 * lookup, while 503 has an entry of its own. Only '404' carries link text.
 */
export const web = {
  error: {
    '404': { title: 'Page not found.', link: 'Back to home' },
    '503': { title: 'Service unavailable.' },
    '5xx': { title: 'Internal server error.' },
    default: { title: 'Unexpected error.' },
  },
};

export const error = {
  message: 'An unexpected error occurred, please try again!',
  try_again: 'Try again',
};
