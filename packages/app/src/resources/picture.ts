import type { ComponentType } from 'react';
import type { NumberProp, SvgProps } from '~/platform/svg';

/** `size` sets width and height; `width` and `height` override it. */
export type PictureProps = SvgProps & { size?: NumberProp };

/**
 * A component that draws one of the app's pictures. Icons have one colour, `color`; illustrations have the retailer's
 * colours.
 */
export type Picture = ComponentType<PictureProps>;
