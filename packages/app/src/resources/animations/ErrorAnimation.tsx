/*
 * Plays a short scene from four stacked layers, later ones on top. Their delays set the story: the
 * ground at 0 ms, the tipping bag at 250, the rolling apple at 550 and the cross at 900, which
 * ends at 1350 because `pop` takes 450. With `still`, each motion is `false`, which a style list
 * ignores, so only the fixed styles remain.
 */
import { Circle, Path } from '~/platform/svg';
import { useInks } from '../illustrations/drawIllustration';
import { Apple, Outlined } from '../illustrations/shapes';
import { Bag, Groceries, Ground } from './groceries';
import { Drawing, Layer } from './Layer';
import { pop, roll, tip } from './motion';

/** A shopping bag tips over and loses an apple. `still` shows the last picture only. */
export function ErrorAnimation({ still }: { still: boolean }) {
  const inks = useInks();
  const { white, danger, primary, secondary } = inks;
  // The bag's fixed rotation equals the -12deg at which `tip` ends. Without it the still picture
  // would show the bag upright, so change both together. Its origin, 31% and 77% of 320, is about
  // (99, 246), the bag's lower left corner.
  return (
    <>
      <Layer motion={!still && pop(0)}>
        <Drawing>
          <Ground {...inks} />
        </Drawing>
      </Layer>
      <Layer motion={[{ transformOrigin: '31% 77%', transform: [{ rotate: '-12deg' }] }, !still && tip(250)]}>
        <Drawing>
          <Groceries {...inks} />
          <Bag {...inks} />
        </Drawing>
      </Layer>
      <Layer motion={[{ transformOrigin: '14% 72%' }, !still && roll(550)]}>
        <Drawing>
          <Outlined color={white}>
            <Apple x={20} y={206} scale={1.1} fill={secondary} leaf={primary} />
          </Outlined>
        </Drawing>
      </Layer>
      <Layer motion={[{ transformOrigin: '70% 70%' }, !still && pop(900)]}>
        <Drawing>
          <Outlined color={white}>
            <Circle cx={226} cy={224} r={36} fill={danger} />
          </Outlined>
          <Path stroke={white} strokeWidth={9} strokeLinecap="round" d="M214 212l24 24M238 212l-24 24" />
        </Drawing>
      </Layer>
    </>
  );
}
