import type { ViewStyle } from 'react-native';
import type * as phone from './useSlideWidth';

/** A browser computes the widths in CSS, so the slides needn't wait until the strip has been measured. */
export const useSlideWidth = ((slidesPerView) =>
  slidesPerView
    ? { frame: { style: measured }, width: `calc(100cqi / ${slidesPerView})` as ViewStyle['width'] }
    : { frame: {}, width: undefined }) satisfies typeof phone.useSlideWidth;

const measured = { containerType: 'inline-size' } as ViewStyle;
