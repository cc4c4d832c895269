/** The store's field with the note for each step of the purchase. */
export const EScreens = {
  CART: 'customCartObservation',
  STEP_TIME_PICK_UP: 'observationStepTimePickUp',
  STEP_TIME_DELIVERY: 'observationStepTimeDelivery',
  PAYMENT_PICK_UP: 'observationPaymentPickUp',
  PAYMENT_DELIVERY: 'observationPaymentDelivery',
} as const;
export type EScreens = (typeof EScreens)[keyof typeof EScreens];
