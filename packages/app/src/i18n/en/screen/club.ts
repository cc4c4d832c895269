/**
 * Holds the texts for the club home, its offers, offer activation and flyers. They are fixed
 * strings apart from the store name and the result count, which are filled in at display time.
 */
export const clubHome = {
  title: 'Club',
  social_media_error: 'It couldn’t be opened right now, please try again later.',
  social_media: 'SOCIAL MEDIA',
  your_store: 'Your store: {{store}}',
};

/**
 * The keys of titles name the kinds of offer list, with none as the plain heading when no kind
 * applies.
 */
export const clubSales = {
  titles: {
    none: 'Offers',
    general: 'General offers',
    personalized: 'Offers for you',
    unrestricted: 'Club offers',
  },
  gone: 'This offer is no longer available.',
  results: '**{{value}}** results found',
};

export const clubOffersActivatable = {
  title: 'Activate offers',
  activate_discount: 'Activate discount',
  activated_discount: 'Activated',
  refused: 'This offer can no longer be activated.',
};

export const flyers = {
  title: 'Flyers',
  empty_list: {
    title: 'No digital flyers yet',
    subtitle: 'There are no flyers at the moment, but do take a look at the offers in the store.',
  },
};
