/**
 * Holds the texts of the points programme: the tutorial, the balance screen, voucher activation
 * and the history. Several sentences are stored in pieces to be joined in order, with the spaces
 * kept at the edges of the pieces, so trimming them would run words together. In rules.message the
 * middle piece stands alone so it can be styled apart from the rest. metrics pairs each unit with
 * a _plural key: a count of 1 takes YEAR and 2 takes YEAR_plural. The chosen word then fills the
 * year slot of info1, giving "valid **2** **years** after purchase".
 */
export const pointsTutorial = {
  title: 'Points',
  instructions: {
    title: 'HOW DO\nPOINTS WORK?',
    description: 'You earn points when you join our club and give your CPF as you pay.',
  },
  value: 'R$ {{value}} = 1 point',
  description: 'With your points you can buy vouchers that give you discounts in our stores.',
  works: {
    title: 'HOW TO USE\nA VOUCHER?',
    description: 'To use one, collect the points you need and tap',
    end: ' “REDEEM”.',
  },
  desc: 'After choosing the store where you want the discount, just give your CPF as you pay.',
  valid: {
    description:
      'If you have questions about how our points system works, tap this button at the top of the screen.',
    title: 'ADDITIONAL INFORMATION',
    info1: '1. Points are valid **{{value}}** **{{year}}** after purchase, or until the end of the campaign;',
    info2: '2. Points are not given back when a purchase or product is returned to the store;',
    info3: '3. Points campaign is valid until **{{date}}**, subject to change without notice;',
  },
  rules: {
    title: 'Rules',
    message: {
      start: '(See the ',
      mid: 'rules',
      end: ' to learn how to collect and use points.)',
    },
  },
  metrics: {
    YEAR: 'year',
    YEAR_plural: 'years',
    MONTH: 'month',
    MONTH_plural: 'months',
    DAY: 'day',
    DAY_plural: 'days',
    HOUR: 'hour',
    HOUR_plural: 'hours',
  },
  button: 'I understood',
};

/**
 * The cancel sheet splits its last line in two, leaving room between "Activated for" and "at
 * {{date}}" for what the voucher was activated for. The texts keep two rules: one voucher is
 * active at a time, and cancelling it gives back the points spent.
 */
export const pointsMain = {
  title: 'Points',
  header: {
    title: 'You have',
    points: '{{points}} points',
    last_update: 'Last update: {{date}}',
    vouchers_title: 'DISCOUNT VOUCHER',
    history_button: 'POINTS HISTORY',
  },
  empty_list: {
    title: 'We have no vouchers available at the moment.',
    subtitle: 'But great discounts are on their way for you to enjoy',
  },
  confirm_cancel_sheet: {
    title: 'Voucher cancellation',
    message_top: 'You are about to cancel the following voucher:',
    message_bottom_start: 'Activated for',
    message_bottom_end: 'at {{date}}',
    disclaimer: '(When you cancel, the points you spent are returned and you can activate a new voucher.)',
    button_no: 'No',
    button_yes: 'Yes',
  },
  active_voucher: {
    title: 'ACTIVE VOUCHER',
    subtitle: 'Use your current voucher before activating a new one.',
    store_valid: 'Valid at the store',
    expiration: 'until {{date}}',
    cancel_button: 'CANCEL VOUCHER',
  },
  cancelation_success: 'Your voucher was canceled.\nThe points you spent were returned.',
};

/**
 * balance_labels is read by position, so its order must match the figures beside it: a balance of
 * 500, a price of 200 and a remainder of 300. success_sheet.message is also an array, holding one
 * sentence cut into two parts.
 */
export const voucherActivation = {
  title: 'Voucher',
  message: 'You are about to activate {{value}} in discount for {{points}} points.',
  points_abbreviated: 'pts.',
  balance_labels: ['Your balance', 'Voucher price', 'Remaining balance'],
  dates: {
    activation: 'Activation date: {{date}}',
    expiration: 'Expiration date: {{date}}',
  },
  unit_selection: {
    message: 'Confirm the store where the voucher will be used',
    warning: "(The voucher can only be used at the selected store. It won't be valid at any other.)",
  },
  success_sheet: {
    title: 'YOUR VOUCHER IS NOW ACTIVE!',
    message: ['Go to the store', 'and give your CPF as you pay to receive the discount.'],
    confirm_button: 'OK',
  },
};

/**
 * Titles and messages share their event keys, but only purchase, points_expired, voucher_purchased
 * and voucher_canceled have a message; the other events have just a title. The messages also
 * differ in shape: purchase and voucher_purchased are groups of lines, while the other two are
 * plain strings, so one lookup cannot treat them alike.
 */
export const pointsHistory = {
  title: 'History',
  empty_list: {
    title: "You haven't spent any points yet.",
    subtitle: 'Collect points and exchange them for vouchers that give you discounts!',
  },
  points_event_title: {
    purchase: 'Purchase',
    purchase_canceled: 'Canceled purchase',
    points_expired: 'Expired points',
    points_blocked: 'Blocked points',
    points_campaign: 'Points received',
    points_readjusted: 'Adjusted points',
    voucher_purchased: 'Exchanged for a voucher',
    voucher_canceled: 'Voucher cancellation',
    voucher_expired: 'Expired voucher',
  },
  points_event_message: {
    purchase: {
      first_line: 'Store: {{storeName}}',
      second_line: 'Purchase total: {{value}}',
      bonus_product: 'BONUS PRODUCT',
    },
    points_expired: 'Points that expired before being spent',
    voucher_purchased: {
      first_line: 'To store: {{storeName}}',
      second_line: 'Discount: {{value}}',
    },
    voucher_canceled: 'Voucher canceled: {{value}}',
  },
  event_date: 'Day {{date}} - {{day}}',
  points_abbreviated: 'pts.',
  no_events_message: 'There were no transactions this month.',
};
