import type { RaffleInfo } from '~/graphql/points/getRaffleById';
import { dateHelper } from '~/utils/dates';

export type RafflePrize = RaffleInfo['prizes'][number];

/** The prizes in the order of their draws. */
export const inOrder = (prizes: readonly RafflePrize[]) =>
  [...prizes].sort((a, b) => a.raffle_date.localeCompare(b.raffle_date));

const isAwaitingDraw = ({ status }: RafflePrize) => status === 'AWAITING_RAFFLE_DATE';

/** The day of the next draw and the key of its label. Null after the last draw. */
export function nextDraw(prizes: readonly RafflePrize[]) {
  const awaiting = inOrder(prizes).filter(isAwaitingDraw);
  const date = dateHelper.convert(awaiting.find(({ raffle_date: day }) => day)?.raffle_date);
  if (!date) return null;
  if (prizes.length === 1) return { label: 'single', date } as const;
  return { label: awaiting.length < prizes.length ? 'next' : 'first', date } as const;
}

/** The texts over a prize's picture, and whether its result can be opened. */
export function stateOf(prize: RafflePrize) {
  const isDrawDay = dateHelper.isToday(prize.raffle_date);
  const isGiven = prize.status === 'GIVEN';
  const titleOnOtherDays = isAwaitingDraw(prize) ? null : 'finished';
  return {
    isOpen: isGiven,
    title: isDrawDay ? 'coming_soon' : titleOnOtherDays,
    description: isGiven && !isDrawDay ? 'finished' : 'coming_soon',
  } as const;
}

const digitsOf = (document: string | null | undefined) => (document ?? '').replace(/\D/g, '');

/** Documents are written with and without their dots. */
export function hasWon({ winners }: RafflePrize, documentNo: string | null | undefined): boolean {
  const own = digitsOf(documentNo);
  return own !== '' && winners.some((winner) => digitsOf(winner?.document_no) === own);
}
