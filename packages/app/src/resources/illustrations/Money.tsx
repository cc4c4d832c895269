/*
 * Draws two banknotes, the dark one behind and shifted by 16 to the right and 12 up. The front
 * note's white outline separates them.
 */
import { Circle, Path, Rect } from '~/platform/svg';
import { drawIllustration } from './drawIllustration';

export const Money = drawIllustration(120, 80, ({ white, primary, onPrimary, dark }) => (
  <>
    <Rect x={22} y={8} width={92} height={50} rx={8} fill={dark} />
    <Rect x={6} y={20} width={96} height={52} rx={8} fill={primary} stroke={white} strokeWidth={4} />
    <Circle cx={54} cy={46} r={14} fill={onPrimary} />
    <Path stroke={onPrimary} strokeWidth={5} strokeLinecap="round" d="M18 46h10M80 46h10" />
  </>
));
