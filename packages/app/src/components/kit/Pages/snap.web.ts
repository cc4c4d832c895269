/*
 * Makes a browser stop at each page through CSS scroll snapping, whatever the page's width.
 */
import type { ViewStyle } from 'react-native';
import type * as phone from './snap';

const scroller = { style: { scrollSnapType: 'x mandatory' } as ViewStyle };
const page = { scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle;

export const snapping = (() => ({ scroller, page })) satisfies typeof phone.snapping;
