/*
 * Draws a green rounded tile with white shapes on it; the green is fixed, while the white comes
 * from the shared inks.
 */
import { Path, Rect } from '~/platform/svg';
import { drawIllustration } from './drawIllustration';

export const PicPay = drawIllustration(24, 24, ({ white }) => (
  <>
    <Rect width={24} height={24} rx={6} fill="#21C25E" />
    <Path
      fill={white}
      fillRule="evenodd"
      d="M6.5 5.5h5.2a5.2 5.2 0 0 1 0 10.4h-2V19H6.5V5.5Zm3.2 3v4.4h1.9a2.2 2.2 0 0 0 0-4.4H9.7Z"
    />
    <Rect x={17.2} y={5.5} width={3} height={3} rx={0.8} fill={white} />
  </>
));
