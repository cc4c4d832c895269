import { Path, Svg } from '~/platform/svg';
import { defaultColors } from '~/theme/colors';
import type { Picture } from '../picture';

/** An icon that is one outline, drawn on a grid of 24. */
export function drawIcon(outline: string): Picture {
  return function Icon({ size = 24, color = defaultColors.gray[800], fill = color, ...svg }) {
    return (
      <Svg viewBox="0 0 24 24" width={size} height={size} fill={fill} {...svg}>
        <Path d={outline} />
      </Svg>
    );
  };
}
