import type { Flyer } from '~/graphql/savings/currentFlyer';

/** Flyers without an id are told apart by their position. */
export const flyerId = ({ _id }: Flyer, index: number) => _id ?? String(index);
