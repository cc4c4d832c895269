/*
 * In a browser, the click's `offsetX` gives the distance from the field's left edge.
 */
import type { MouseEvent } from 'react';

export const onPressAt = (action: (x: number) => void) => ({
  onClick: (event: MouseEvent) => action(event.nativeEvent.offsetX),
});
