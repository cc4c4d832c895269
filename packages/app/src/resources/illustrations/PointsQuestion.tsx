import { Circle, Path } from '~/platform/svg';
import { drawIllustration } from './drawIllustration';

/** Tutorial of the points: a button like this opens the tutorial again. */
export const PointsQuestion = drawIllustration(160, 160, ({ primary, onPrimary, pale }) => (
  <>
    <Path fill={pale} d="M12 84c0-42 30-72 74-72 40 0 64 30 64 70 0 42-28 68-72 68-42 0-66-26-66-66Z" />
    <Circle cx={80} cy={80} r={46} fill={primary} />
    <Path
      fill="none"
      stroke={onPrimary}
      strokeWidth={9}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M66 68c0-9 6-15 15-15s15 6 15 13c0 11-15 11-15 22"
    />
    <Circle cx={81} cy={104} r={5.5} fill={onPrimary} />
  </>
));
