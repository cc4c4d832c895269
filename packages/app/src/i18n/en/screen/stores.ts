/**
 * English texts for finding a store by state, city, postal code or location, and for showing its
 * details. The empty texts are separate from the error texts: a search that worked but matched
 * nothing uses the former, a failed load the latter.
 */
export const selectStore = {
  title: 'Choose a store',
  title_state: 'Choose a state',
  title_city: 'Choose a city',
  search_placeholder: 'Search by store name',
  search_placeholder_state: 'Search by state',
  search_placeholder_city: 'Search by city',
  empty_postal_code: 'No stores were found for postal code {{code}}',
  empty_location: 'No stores were found near you',
  empty: 'No stores were found',
  empty_city: 'No cities were found',
  empty_state: 'No states were found',
  error: "We couldn't load the stores. Please try again.",
  store_one: 'store',
  store_other: 'stores',
  location_error: "We couldn't get your location",
};

/**
 * Repeats much of selectStore as independent copies, so a shared wording has to be changed in
 * both. Only this one has title_flag and the find_by_ entries; only selectStore has the empty
 * texts for postal code and location.
 */
export const selectUnit = {
  title: 'Choose a store',
  title_state: 'Choose a state',
  title_city: 'Choose a city',
  title_flag: 'Choose a chain',
  search_placeholder: 'Search by store name',
  search_placeholder_state: 'Search by state',
  search_placeholder_city: 'Search by city',
  empty: 'No stores were found',
  empty_city: 'No cities were found',
  empty_state: 'No states were found',
  error: "We couldn't load the stores. Please try again.",
  store_one: 'store',
  store_other: 'stores',
  location_error: "We couldn't get your location",
  find_by_proximity: 'Find stores near you',
  find_by_state: 'Find stores by state',
  find_by_city: 'Find stores by city',
};

/**
 * The number is passed as amount, so 12 gives "12 stores".
 */
export const storeCity = {
  title: 'Choose a city',
  search_placeholder: 'Search by city',
  amount_stores: '{{amount}} stores',
  use_current_location: 'Use my current location',
};

export const stores = {
  title: 'Our stores',
};

export const storeDetails = {
  info_header: 'Store information',
  club_cta: 'See offers',
  ecommerce_cta: 'Shop online',
  contacts: {
    title: 'Contact',
    phone: 'Phone',
    whatsapp: 'WhatsApp',
    email: 'Email',
  },
  hours_title: 'Opening hours',
  closed: 'Closed',
};
