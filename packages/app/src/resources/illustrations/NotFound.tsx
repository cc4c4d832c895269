import { Path, Svg } from '~/platform/svg';
import { defaultColors } from '~/theme/colors';
import type { PictureProps } from '../picture';

/** Replaces a missing product picture. It is grey, so that many of them in a list don't distract. */
export const NotFound = ({ size = 64, ...svg }: PictureProps) => (
  <Svg viewBox="0 0 64 64" width={size} height={size} {...svg}>
    <Path
      fill={defaultColors.gray[300]}
      d="M17 12c-1.1 0-2-.9-2-2V7c0-1.1.9-2 2-2h17c1.1 0 2 .9 2 2v3c0 1.1-.9 2-2 2zm-7 16h31v.84q-.42.86-.66 1.83c-8-3.07-15.4 2.79-15.4 12.07 0 7.2 4.27 13.12 8.94 15.26H15c-2.76 0-5-2.24-5-5zm32.4 5.2c-.82-5.74 4.1-8.2 9.84-7.38 0 4.92-4.1 8.2-9.84 7.38"
    />
    <Path
      fill={defaultColors.gray[400]}
      d="M17 14h17l7 12H10zm40.16 29.04c0 7.38-5.74 13.12-10.66 13.12-1.64 0-2.46-.82-4.1-.82-1.64 0-2.46.82-4.1.82-4.92 0-10.66-5.74-10.66-13.12 0-7.5 6.17-12.25 12.87-9.88q0 .85.12 1.78c3.8.59 7.08-.25 9.44-2.1 4.09 1.07 7.09 4.97 7.09 10.2"
    />
  </Svg>
);
