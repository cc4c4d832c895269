/*
 * Shows the club's raffles with their rules, prizes and winners, and the lucky numbers of a
 * consumer. The raffles are fixed data whose dates are stored as day offsets from today, so status
 * and dates are worked out anew on each request. The list and the single raffle share one
 * conversion, while lucky numbers come from the consumer's own records.
 */
import type { Account } from '../account';
import { requireConsumer, type Resolvers } from '../call';
import { dayFrom } from '../clock';
import { luckyNumbersOf } from '../club/raffles';
import { modelNamed } from '../data/models';
import { raffles, type Raffle } from '../data/raffles';
import { notFound } from '../errors';
import { picturePath } from '../pictures';
import { emojiPath } from '../pictures/emoji';
import { findUnit } from '../sites';
import { showUnit } from './stores';

/**
 * Both end days count as ongoing. A raffle from -10 to 0 is ONGOING on its last day, one from 3 to
 * 20 is SCHEDULED, and one that ended at -1 is FINISHED.
 */
function statusOf({ fromDays, toDays }: Raffle) {
  if (toDays < 0) return 'FINISHED';
  return fromDays > 0 ? 'SCHEDULED' : 'ONGOING';
}

/**
 * The processing mark wins over the date. A draw due today, at 0, still awaits its date; only from
 * the next day on is the prize GIVEN.
 */
function prizeStatusOf({ inDays, isProcessing }: Raffle['prizes'][number]) {
  if (isProcessing) return 'PROCESSING_WINNERS';
  return inDays < 0 ? 'GIVEN' : 'AWAITING_RAFFLE_DATE';
}

/**
 * The app keeps a raffle on show for 30 days after its end, which leaves time to see the winners.
 * Ids of prizes and names of their pictures are built from the position in the list, counted from
 * 1, so reordering the prizes of a raffle changes both.
 */
function showRaffle(account: Account, raffle: Raffle) {
  const { now, retailer, consumers, sites } = account;
  const { rules, prizes } = raffle;
  return {
    _id: raffle.id,
    title: raffle.title,
    status: statusOf(raffle),
    banner_url: picturePath(retailer, `banner-${raffle.banner}`),
    start_date: dayFrom(now(), raffle.fromDays),
    end_date: dayFrom(now(), raffle.toDays),
    app_start_exhibition_date: dayFrom(now(), raffle.fromDays),
    app_end_exhibition_date: dayFrom(now(), raffle.toDays + 30),
    register_number: raffle.registerNumber,
    app_description: raffle.description,
    rules_url: '/pages/regulamento.pdf',
    max_numbers_per_person: raffle.mostNumbers,
    max_numbers_per_coupon: raffle.numbersPerPurchase,
    units: sites.map(showUnit),
    rules: {
      type: rules.type,
      value: rules.value,
      acceleration_operation: rules.acceleration?.operation,
      acceleration_value: rules.acceleration?.value,
      products: (rules.products ?? []).map(modelNamed).map(({ name, picture }) => ({
        name,
        image: emojiPath(picture),
      })),
    },
    prizes: prizes.map((prize, index) => {
      // The winner is looked up among this account's consumers. A prize without a winner, or whose
      // winner isn't one of them, gets an empty list instead of an error.
      const consumer = consumers.find(({ id }) => id === prize.winner);
      return {
        _id: `${raffle.id}-${index + 1}`,
        title: prize.title,
        image_url: picturePath(retailer, `prize-${raffle.id}-${index + 1}`),
        raffle_date: dayFrom(now(), prize.inDays),
        status: prizeStatusOf(prize),
        winners: consumer ? [{ document_no: consumer.documentNo }] : [],
      };
    }),
  };
}

export const raffleResolvers: Resolvers = {
  // The unit only decides whether there is an answer: a known one gets every raffle, finished and
  // scheduled ones included, and an unknown one gets an empty list.
  getRecentAndOngoingRaffles: ({ unit_id }: { unit_id: string }, { account }) =>
    findUnit(account, unit_id) ? raffles.map((raffle) => showRaffle(account, raffle)) : [],

  getRaffleById({ raffle_id }: { raffle_id: string }, { account }) {
    const raffle = raffles.find(({ id }) => id === raffle_id);
    if (!raffle) throw notFound('Sorteio não encontrado');
    return showRaffle(account, raffle);
  },

  // An unknown raffle gives an empty list here, not the error of getRaffleById. The coupon id is
  // put together from raffle and number, so it stays the same between requests.
  getUserLuckyNumbers: ({ raffle_id }: { raffle_id: string }, call) =>
    luckyNumbersOf(call.account, requireConsumer(call))
      .filter(({ raffle }) => raffle === raffle_id)
      .map(({ number, createdAt }) => ({
        number,
        coupon_id: `${raffle_id}-${number}`,
        created_at: createdAt,
      })),
};
