import type { AddToCartLimit } from './steps';

interface Step {
  firstStep: number;
  nextStep: number;
}

/** Rounds kilograms to grams, because sums of fractions aren't exact. */
const toGrams = (quantity: number) => Math.round(quantity * 1000) / 1000;

export const increased = (quantity: number, { firstStep, nextStep }: Step) =>
  toGrams(quantity + (quantity ? nextStep : firstStep));

/** One step below `firstStep` is 0, which takes the product out of the cart. */
export const decreased = (quantity: number, { firstStep, nextStep }: Step) =>
  toGrams(quantity) === firstStep ? 0 : Math.max(0, toGrams(quantity - nextStep));

/** The smallest of the limits that a quantity exceeds. */
export function limitPassed(quantity: number, limits: readonly AddToCartLimit[]): AddToCartLimit | undefined {
  const passed = limits.filter((limit) => limit.quantity < quantity);
  return passed.sort((one, other) => one.quantity - other.quantity)[0];
}

/** Such as "0,75kg". */
export const quantityLabel = (quantity: number, unit = '') =>
  String(toGrams(quantity)).replace('.', ',') + unit;
