import type { ComponentType } from 'react';
import type { NumberProp, SvgProps } from '~/platform/svg';

/** `size` is the side of the square that the drawing is fitted into; `width` and `height` go before it. */
export type PictureProps = SvgProps & { size?: NumberProp };

/** A drawing of the app. Icons are of one colour, `color`; illustrations take the retailer's. */
export type Picture = ComponentType<PictureProps>;
