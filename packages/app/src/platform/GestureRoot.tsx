/** The outermost view, in which a phone recognises gestures. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
