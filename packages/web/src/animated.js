import Implementation from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation';
import AnimatedText from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedText';
import AnimatedView from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedView';

/** The library's own brings its lists along, which no page uses. A module of its own: the first page does without. */
export const Animated = { ...Implementation, Text: AnimatedText, View: AnimatedView };
