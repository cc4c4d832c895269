export { FlatList, FlatList as SheetList } from 'react-native';
