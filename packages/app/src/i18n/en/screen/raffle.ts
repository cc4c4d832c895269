/**
 * English wording for the raffle screens, kept as plain nested objects with no logic. The list and
 * its rules are in raffle, one raffle's prizes and draw result in raffleDetails, and the
 * qualifying products in raffleProducts. Double braces mark values the caller fills in at display
 * time, so a placeholder renamed here must be renamed where its value is passed too. Which of
 * several alternative texts appears is decided by the caller, through the key it asks for.
 */
export const raffle = {
  title: 'Raffle',
  date: 'Start date: {{date}}',
  empty_list: {
    title: 'We are preparing the next raffles',
    subtitle:
      "There is no raffle running at the moment, but you'll soon be able to win great prizes. Keep an eye on the app.",
  },
  finished_label: 'RAFFLE CLOSED',
  rules: {
    title: 'Rules',
    participation_period: 'Participation period',
    authorization_number: 'Raffle authorization number',
    maximum_amount_coupons: 'Maximum number of coupons per person',
    android_disclaimer: 'Google Play Store has no connection with the raffle.',
    apple_disclaimer: 'Apple has no connection with the raffle.',
    open_pdf_rules: 'Open the PDF of the raffle rules',
    to: 'to',
    how_to_participate: {
      title: 'How do I take part?',
      messages: {
        by_coupon_total_value: 'You get a coupon for every {{value}} purchase.',
        by_selected_items_value:
          'You will receive a coupon for every {{value}} purchase of selected products from the promotion.',
        by_coupon_total_value_participant_product:
          'You receive a coupon for every {{value}} purchase of participating products.',
        by_coupon_total_value_participant_product_individual:
          'You receive a coupon on purchases over {{value}} containing at least one participating product.',
        by_selected_items_quantity:
          'You will receive a coupon for every {{value}} unit of selected products in the promotion.',
        by_selected_items_quantity_singular:
          'You receive a coupon for every {{value}} unit of selected product in the promotion.',
        by_coupon_total_value_accelerator_product_add:
          'You receive a coupon for every {{value}} you buy, taking a participating product and earning extra {{acceleration_value}} lucky numbers.',
        by_coupon_total_value_accelerator_product_add_individual:
          'You receive a coupon for every {{value}} you buy, taking a participating product and earning an extra {{acceleration_value}} lucky number.',
        by_coupon_total_value_accelerator_product_multiply:
          'You receive a coupon for every {{value}} you buy, taking a participating product and earning {{acceleration_value}} times more lucky numbers.',
        by_coupon_total_value_accelerator_product_multiply_individual:
          'You receive a coupon for every {{value}} purchase, taking a participating product and winning a {{acceleration_value}} lucky number.',
      },
    },
  },
  coupons: {
    title: 'My coupons',
    limit_coupons: 'Limit of coupons per CPF in this raffle: **{{limit}}**.',
    total_coupons: 'You own **{{totalCoupons}} cupons** from this sweepstakes.',
    last_update: 'Last update: {{date}}',
    empty_list: {
      title: 'You have no coupons at the moment.',
      subtitle: 'Take part in the raffle for a chance to win great prizes.',
    },
  },
  web_view: {
    title: 'Raffle rules',
    bad_request: "We couldn't open the rules. Please try again.",
  },
};

/**
 * The 5 days in the disclaimer are fixed text, not a placeholder, so a change of that rule needs
 * an edit here: for a draw on the 20th, a coupon must be issued by the 15th. disclaimer is an
 * array, so its reader gets a list even with one entry. The \n in the result titles forces the
 * line break.
 */
export const raffleDetails = {
  number: 'number {{number}}',
  date: 'Participation period from {{startDate}} to {{endDate}}',
  coupons_button: 'MY COUPONS',
  products_button: 'CURRENT PRODUCTS',
  rules: 'Raffle rules',
  folded_description_action: {
    expand: 'See more',
    collapse: 'See less',
  },
  prizes: {
    title: 'PRIZES',
    date_label: {
      first: 'First draw on:',
      next: 'Next draw on:',
      single: 'Draw date:',
    },
    disclaimer: [
      'For your coupon to be eligible for a draw, it must be issued at least 5 days before the draw date.',
    ],
    labels: {
      coming_soon: {
        title: 'DRAW DAY',
        description: "YOU'LL KNOW THE RESULT VERY SOON",
      },
      finished: {
        title: 'PRIZE DRAWN',
        description: 'TAP TO SEE THE RESULT',
      },
    },
  },
  result_sheet: {
    winner: {
      title: 'Congratulations!\nYou won the draw!',
      message: 'Wait for the store to reach you, or contact it for more details.',
    },
    lose: {
      title: 'What a pity.\nNot this time.',
      message: 'Collect more coupons to improve your chances, and wait for the next raffles.',
    },
  },
};

/**
 * The three rules_ pieces form one sentence, split so that the middle word can be styled or
 * handled apart. Joined they read "(See the rules to learn how to receive coupons.)", so the space
 * ending rules_start and the one opening rules_end must stay.
 */
export const raffleProducts = {
  title: 'CURRENT PRODUCTS',
  message: {
    first_line: 'These are the products that give you coupons.',
    rules_start: '(See the ',
    rules_mid: 'rules',
    rules_end: ' to learn how to receive coupons.)',
  },
};
