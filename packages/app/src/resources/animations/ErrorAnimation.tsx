import { Circle, Path } from '~/platform/svg';
import { useInks } from '../illustrations/drawIllustration';
import { Apple, Parted } from '../illustrations/shapes';
import { Bag, Groceries, Ground } from './groceries';
import { Drawing, Layer } from './Layer';
import { pop, roll, tip } from './motion';

/** The bag tips over and loses an apple. `still` shows how it ends. */
export function ErrorAnimation({ still }: { still: boolean }) {
  const inks = useInks();
  const { white, danger, primary, secondary } = inks;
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
          <Parted by={white}>
            <Apple x={20} y={206} scale={1.1} fill={secondary} leaf={primary} />
          </Parted>
        </Drawing>
      </Layer>
      <Layer motion={[{ transformOrigin: '70% 70%' }, !still && pop(900)]}>
        <Drawing>
          <Parted by={white}>
            <Circle cx={226} cy={224} r={36} fill={danger} />
          </Parted>
          <Path stroke={white} strokeWidth={9} strokeLinecap="round" d="M214 212l24 24M238 212l-24 24" />
        </Drawing>
      </Layer>
    </>
  );
}
