/** The browser's sheet watches by itself for pulls at the top of its content. */
export { ScrollView, ScrollView as SheetScrollView } from 'react-native';
