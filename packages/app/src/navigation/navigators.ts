/** For the app's own navigators and its tests. The storefront uses none of this. */
export { Header } from '@react-navigation/elements';
export { NavigationContainer } from '@react-navigation/native';
export { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack';
