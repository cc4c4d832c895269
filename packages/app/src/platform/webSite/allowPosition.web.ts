import type { allowPosition as onPhones } from './allowPosition';

export const allowPosition: typeof onPhones = async () => {};
