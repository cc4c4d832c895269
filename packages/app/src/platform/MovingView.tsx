import Animated from 'react-native-reanimated';

/**
 * A view whose style can have CSS transitions and animations. Write times as "400ms" and the transforms of keyframes as
 * in CSS: phones and browsers both understand that.
 */
export const MovingView = Animated.View;

export { cubicBezier } from 'react-native-reanimated';
