import type { Account } from '../account';
import { moment } from '../clock';
import type { Consumer } from '../consumer';
import { raffles } from '../data/raffles';

interface LuckyNumber {
  raffle: string;
  number: string;
  createdAt: string;
}

/** A customer's numbers aren't consecutive, because other customers shop in between. */
const numberAt = (place: number) => String(104_729 + place * 3_571).padStart(6, '0');

const sampleNumbers = ({ now }: Account, { id }: Consumer): LuckyNumber[] =>
  id === 'maria'
    ? Array.from({ length: 9 }, (_, index) => ({
        raffle: index < 7 ? 'verao' : 'primavera',
        number: numberAt(index),
        createdAt: moment(now(), -2 - index * 2, '18:20'),
      }))
    : [];

export const luckyNumbersOf = (account: Account, consumer: Consumer) =>
  account.recordOf(consumer, sampleNumbers);

/** A purchase in a shop earns one number for each full `rules.value` of the summer raffle. */
export function drawNumbers(account: Account, consumer: Consumer, paid: number) {
  const [raffle] = raffles;
  const numbers = luckyNumbersOf(account, consumer);
  const earned = Math.min(Math.floor(paid / raffle.rules.value), raffle.numbersPerPurchase);
  for (let i = 0; i < earned; i++)
    numbers.unshift({
      raffle: raffle.id,
      number: numberAt(numbers.length + 40),
      createdAt: account.now().toISOString(),
    });
}
