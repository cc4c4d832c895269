import Implementation from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation';
import AnimatedText from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedText';
import AnimatedView from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedView';

/**
 * React Native Web's own `Animated` would load its list components too, which no page uses. This replacement has a module
 * of its own, so that the first page can do without it.
 */
export const Animated = { ...Implementation, Text: AnimatedText, View: AnimatedView };
