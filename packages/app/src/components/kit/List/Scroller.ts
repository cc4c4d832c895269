/** What a browser's list scrolls in. */
export { ScrollView as Scroller } from 'react-native';
