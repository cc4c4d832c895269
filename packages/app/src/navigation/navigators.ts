/** For the few that build a navigator of their own; the storefront mounts none of them. */
export { Header } from '@react-navigation/elements';
export { NavigationContainer } from '@react-navigation/native';
export { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack';
