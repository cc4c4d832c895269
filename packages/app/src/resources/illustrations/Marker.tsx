import { Circle, Path } from '~/platform/svg';
import { drawIllustration } from './drawIllustration';

/** The pin on a map. Its tip marks the place. */
export const Marker = drawIllustration(48, 58, ({ white, primary, onPrimary }) => (
  <>
    <Path
      fill={primary}
      stroke={white}
      strokeWidth={3}
      d="M24 2.5C35.3 2.5 44 11.2 44 22.3 44 35.5 32.5 45.5 24 55 15.5 45.5 4 35.5 4 22.3 4 11.2 12.7 2.5 24 2.5Z"
    />
    <Circle cx={24} cy={22} r={8} fill={onPrimary} />
  </>
));
