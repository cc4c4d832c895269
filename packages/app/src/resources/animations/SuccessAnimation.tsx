/*
 * Plays a scene in which the bag drops in from 150 ms, the groceries rise from 500, and the
 * scattered shapes and the tick appear together at 850, ending at 1300. The shapes are drawn at
 * their final places and the motions only lead there, so leaving the motions out for `still` gives
 * the finished picture.
 */
import { Circle, G, Path } from '~/platform/svg';
import { useInks } from '../illustrations/drawIllustration';
import { Outlined } from '../illustrations/shapes';
import { Bag, Groceries, Ground } from './groceries';
import { Drawing, Layer } from './Layer';
import { pop, rise } from './motion';

/** A shopping bag lands, fills up and gets a tick. `still` shows the last picture only. */
export function SuccessAnimation({ still }: { still: boolean }) {
  const inks = useInks();
  const { white, primary, dark, secondary, onSecondary } = inks;
  // The groceries' layer lies inside the bag's, so it takes part in the bag's fall from 120 above
  // and adds its own rise from 90 below. It comes before the bag's drawing, which therefore covers
  // the lower ends of the groceries. The tick needs its own origin: 70% of 320 is 224, close to
  // the disc's centre at (226, 224), whereas the default origin would make it grow from the middle
  // of the whole square.
  return (
    <>
      <Layer motion={!still && pop(0)}>
        <Drawing>
          <Ground {...inks} />
        </Drawing>
      </Layer>
      <Layer motion={!still && pop(850)}>
        <Drawing>
          <G fill={secondary}>
            <Circle cx={62} cy={92} r={7} />
            <Circle cx={270} cy={84} r={9} />
            <Path d="M40 214c8-9 18-10 27-4-7 9-18 11-27 4Z" />
          </G>
          <G fill={primary}>
            <Circle cx={288} cy={140} r={6} />
            <Circle cx={32} cy={150} r={5} />
            <Path d="M88 40c2-12 10-18 21-18 0 12-9 19-21 18ZM262 36c-9-3-12-11-9-20 9 3 13 11 9 20Z" />
          </G>
          <G fill={dark}>
            <Circle cx={166} cy={18} r={5} />
            <Path d="M292 196c5-9 13-12 22-8-4 9-13 13-22 8Z" />
          </G>
        </Drawing>
      </Layer>
      <Layer motion={!still && rise(150, -120)}>
        <Layer motion={!still && rise(500, 90)}>
          <Drawing>
            <Groceries {...inks} />
          </Drawing>
        </Layer>
        <Drawing>
          <Bag {...inks} />
        </Drawing>
      </Layer>
      <Layer motion={[{ transformOrigin: '70% 70%' }, !still && pop(850)]}>
        <Drawing>
          <Outlined color={white}>
            <Circle cx={226} cy={224} r={36} fill={secondary} />
          </Outlined>
          <Path
            fill="none"
            stroke={onSecondary}
            strokeWidth={9}
            strokeLinecap="round"
            strokeLinejoin="round"
            d="M210 225l11 11 21-22"
          />
        </Drawing>
      </Layer>
    </>
  );
}
