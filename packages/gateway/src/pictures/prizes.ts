import { inks } from '../data/banners';
import { raffles } from '../data/raffles';
import { drawFoods, svg } from './svg';

const grounds = Object.values(inks);

/** Draws a raffle's prize on a pale disc. "verao-1" is the first prize of the raffle "verao". */
export function drawPrize(key: string): string | null {
  const [id, place] = key.split('-');
  const prize = raffles.find((raffle) => raffle.id === id)?.prizes[Number(place) - 1];
  if (!prize) return null;
  const [ground, disc] = grounds[(Number(place) + prize.title.length) % grounds.length];
  return svg(
    174,
    116,
    `<rect width="174" height="116" fill="${ground}"/><circle cx="87" cy="58" r="52" fill="${disc}"/>
     ${drawFoods([[prize.picture, 41, 12, 92]])}`,
  );
}
