/*
 * Turns a drawing function into a picture component: at each render the component reads the inks
 * from the theme and hands them to the function, which returns the shapes.
 */
import type { ReactNode } from 'react';
import { Svg } from '~/platform/svg';
import { makeThemed } from '~/theme/ThemeContext';
import type { Picture } from '../picture';

/** The retailer's colours, named by their use in illustrations. */
export const useInks = makeThemed(({ colors: { client, danger } }) => ({
  white: '#ffffff',
  primary: client.primary.backgroundColor,
  onPrimary: client.primary.color,
  pale: client.primaryLight.backgroundColor,
  dark: client.primaryDark.backgroundColor,
  secondary: client.secondary.backgroundColor,
  onSecondary: client.secondary.color,
  paleSecondary: client.secondaryLight.backgroundColor,
  onPaleSecondary: client.secondaryLight.color,
  danger: danger.color,
}));

export type Inks = ReturnType<typeof useInks>;

/**
 * `size` sets both sides, so a 240 by 160 drawing with size 120 gets a square of 120. Props in
 * `svg` come last and override these.
 */
export function drawIllustration(width: number, height: number, draw: (inks: Inks) => ReactNode): Picture {
  return function Illustration({ size, ...svg }) {
    return (
      <Svg viewBox={`0 0 ${width} ${height}`} width={size ?? width} height={size ?? height} {...svg}>
        {draw(useInks())}
      </Svg>
    );
  };
}
