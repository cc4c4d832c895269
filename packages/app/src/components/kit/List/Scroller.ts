/** The view in which a browser's list scrolls; the storefront has its own. */
export { ScrollView as Scroller } from 'react-native';
