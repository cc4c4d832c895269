/** In a browser the sheet itself watches for pulls at the top of what scrolls. */
export { FlatList, ScrollView, FlatList as SheetList, ScrollView as SheetScrollView } from 'react-native';
