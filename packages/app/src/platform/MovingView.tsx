import Animated from 'react-native-reanimated';

/**
 * A view whose style may name CSS transitions and animations. Times are written as "400ms", and the transforms
 * of keyframes as CSS writes them, which both phones and browsers read.
 */
export const MovingView = Animated.View;

export { cubicBezier } from 'react-native-reanimated';
