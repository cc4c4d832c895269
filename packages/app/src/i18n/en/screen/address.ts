/**
 * Holds the texts for choosing between delivery and pickup, finding an address, filling in its
 * form, confirming it on a map and managing saved addresses. Each step has its own constant, and
 * some words, such as Home, Work and Other, are repeated in two of them, so a change of wording
 * has to be made in both places.
 */
export const deliveryType = {
  title: 'How would you like to get your groceries?',
  at_home_title: 'Home delivery',
  at_home_subtitle: 'We bring your groceries to you.',
  in_store_title: 'Store pickup',
  in_store_subtitle: 'We pack everything, you pick it up.',
};

export const address = {
  receive_at_home: 'Enter your address',
  receive_in_store: 'Find the nearest stores',
  subtitle: 'Enter your address to find the stores nearest to you',
  search_placeholder: 'Type your postal code or address',
  search_cep_placeholder: 'Type your postal code',
  use_current_location: 'Use my current location',
  fill_address: 'Fill in the address',
  list_stores: 'List of stores',
  home: 'Home',
  work: 'Work',
  other: 'Other',
  not_found: "Didn't find your address?",
  empty: 'No address was found for your search.',
};

/**
 * The asterisk that marks a required field is typed into the label itself, so making a field
 * optional or required means editing its text too; complement is the form field without one.
 * max_number limits the count of characters, not the size of the number: with max 10 it reads
 * "Maximum 10 characters". The two no_stores messages differ in their last sentence, and the
 * no_pickup one leaves out the offer of a store for pickup. The double line break in both puts a
 * blank line between the sentences.
 */
export const addressForm = {
  address: 'Address',
  title: 'New address',
  edit_title: 'My address',
  postal_code: 'Postal code*:',
  city: 'City*:',
  state: 'State*:',
  neighborhood: 'Neighborhood*:',
  street: 'Street*:',
  number: 'No.*:',
  complement: 'Complement:',
  address_type: 'Save this address as*:',
  home: 'Home',
  work: 'Work',
  other: 'Other',
  save: 'Save address',
  postal_code_not_found: 'Postal code not found.',
  validation: {
    postal_code_required: 'Enter the postal code.',
    postal_code_min: 'Invalid postal code.',
    city: 'Enter the city.',
    neighborhood: 'Enter the neighborhood.',
    number: 'Enter the number.',
    max_number: 'Maximum {{max}} characters',
    type: 'Choose the address type.',
    address: 'Enter the street.',
  },
  no_stores_title: 'The selected address is outside our delivery area',
  no_stores_message:
    "Unfortunately, we don't deliver in your area.\n\nTry another address or choose a store for pickup.",
  no_stores_message_no_pickup: "Unfortunately, we don't deliver in your area.\n\nTry another address.",
  fill_another_address: 'Enter another address',
  select_store_pickup: 'Choose a store for pickup',
  save_error: "We couldn't save the address. Please try again.",
  not_found: 'Address not found. Please try again.',
};

/**
 * The errors separate an address that could not be found, a device position that could not be
 * read, and an address that was found but lies outside the delivery area.
 */
export const addressMap = {
  title: 'Select address',
  confirm: 'Confirm address',
  error_address: "We couldn't find the address. Please try again.",
  error_geolocation: "We couldn't get your location. Please try again.",
  error_invalid_location: 'The address is outside the delivery area',
};

/**
 * Two rules limit deletion: at least one address must remain, and the main address cannot be
 * removed. Each has its own message.
 */
export const myAddresses = {
  title: 'My addresses',
  main_success: 'Main address changed successfully',
  delete_success: 'Address deleted successfully',
  delete_last_address: 'You need to keep at least one address',
  cannot_delete_address: "The main address can't be deleted.",
  confirm_sheet_title: 'Manage address',
};
