import type { AddToCartLimit } from './steps';

interface Step {
  firstStep: number;
  nextStep: number;
}

/** Kilograms are counted to the gram. */
const toGrams = (quantity: number) => Math.round(quantity * 1000) / 1000;

export const increased = (quantity: number, { firstStep, nextStep }: Step) =>
  toGrams(quantity + (quantity ? nextStep : firstStep));

/** From the first step the product leaves the cart. */
export const decreased = (quantity: number, { firstStep, nextStep }: Step) =>
  toGrams(quantity) === firstStep ? 0 : Math.max(0, toGrams(quantity - nextStep));

/** The limit that such a quantity passes; of several the smallest speaks. */
export const limitPassed = (quantity: number, limits: readonly AddToCartLimit[]) =>
  limits.reduce<AddToCartLimit | undefined>(
    (smallest, limit) =>
      limit.quantity < quantity && !(smallest && smallest.quantity <= limit.quantity) ? limit : smallest,
    undefined,
  );

/** As the customer reads it: "0,75kg". */
export const quantityLabel = (quantity: number, unit = '') =>
  String(toGrams(quantity)).replace('.', ',') + unit;
