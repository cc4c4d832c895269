import type { View } from 'react-native';
import { elementOf } from '~/platform/elementOf.web';
import type * as phone from './isInView';

/** Whether the customer can see the view, and the keyboard's focus isn't inside. */
export const isInView = (async (view: View) => {
  const node = elementOf(view);
  const { top, bottom } = node.getBoundingClientRect();
  const isOnScreen = bottom > Math.max(top, 0) && top < window.innerHeight;
  return !document.hidden && isOnScreen && !node.querySelector(':focus-visible');
}) satisfies typeof phone.isInView;
