/** In a browser the sheet itself watches for pulls at the top of what scrolls. */
export { ScrollView, ScrollView as SheetScrollView } from 'react-native';
