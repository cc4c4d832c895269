/**
 * Holds the cashback texts for the tutorial, the main screen and the activation step. Amounts and
 * dates are slots, often inside double asterisks, so the value is filled in first and then drawn
 * bold by whatever renders the marks. The slot name value is reused for different amounts from one
 * string to another, so each string has to be given its own figure. In info_box it is the margin
 * by which the purchase must exceed the discount: with R$ 10, a R$ 15 discount needs a purchase
 * above R$ 25.
 */
export const cashbackTutorial = {
  title: 'Cashback',
  header: 'HOW CASHBACK WORKS?',
  infoSale:
    'Some products give you cashback. When you buy these products, part of the value is returned for you to use in future purchases.',
  money: {
    you_have: 'You have',
    cash: {
      start: 'in **cashback**',
    },
    question: 'Would you like to use the value of **{{value}}** to discount your next purchase?',
    activated: 'USE CASHBACK',
  },
  info: 'With this balance, you will receive a discount on your next purchase by pressing **“USE CASHBACK”**.',
  info_box:
    'Present your document number at the cashier, at the time of purchase for the operation to be carried out.\n\nThe discount will only be applied if the purchase amount is **{{value}} greater** than the discount amount.',
  help: 'If you have questions about how our cashback system works, tap this button.',
  extra: {
    title: 'ADDITIONAL INFORMATION',
    one: '1. The cashback campaign is valid until **{{date}}**, subject to change without notice;',
  },
  button: 'I understood',
};

/**
 * The messages are arrays, one item for each paragraph, and disclaimer_no_balance keeps that shape
 * for its single text so both can be listed the same way. In question, value is the balance, while
 * in the second activated message it is the lowest purchase total that lets the balance be used.
 */
export const cashbackMain = {
  title: 'Cashback',
  header: {
    cashback_top: 'You have',
    cashback_bottom: 'in **cashback**',
    question: 'Would you like to use the value of **{{value}}** to discount your next purchase?',
    disclaimer_activated: {
      title: 'HOW TO RECEIVE THE DISCOUNT?',
      messages: [
        'Present your document number at the cashier, at the time of purchase for the operation to be carried out.',
        'Your total purchase must be equal to or greater than **{{value}}** for your cashback balance to be applied as a discount.',
      ],
    },
    disclaimer_no_balance: {
      messages: ['Shop for products that give cashback, so you can use it on your next purchase.'],
    },
    button: 'USE CASHBACK',
    button_disabled: 'CASHBACK DISCOUNT ACTIVE',
  },
  sales: {
    title: 'SOME OFFERS THAT GIVE CASHBACK',
    disclaimer: 'Offers valid while stocks last.',
    cashback: '**{{value}}** back',
    show_more: 'Click and check out the other offers that give cashback!',
    empty_list: {
      title: 'We currently do not have cashback offers',
      message: 'We are preparing and soon offers that will give you cashback will come',
    },
  },
};

/**
 * The slot has two meanings here: the balance in message and the minimum purchase in
 * disclaimer_message. With a balance of R$ 12 and a minimum of R$ 50, the two strings need
 * separate values.
 */
export const cashbackActivation = {
  title: 'Activate cashback',
  balance: 'Your cashback balance',
  message: 'You are about to use your **{{value}}** balance as a discount on your next purchase.',
  disclaimer_message:
    'Your purchase total must be equal to or greater than {{value}} for your cashback balance to be applied as a discount.',
  warning: 'Upon completion of the operation, it cannot be canceled.',
  activation_success: 'Your cashback has been activated successfully!',
};
