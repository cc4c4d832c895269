/**
 * The parts of the navigation library that screens use. Screens import them from here, because the storefront replaces
 * them.
 */
export { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
export { getDefaultHeaderHeight, HeaderHeightContext } from '@react-navigation/elements';
export {
  CommonActions,
  getActionFromState,
  getStateFromPath,
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
  StackActions,
  useNavigation,
  useRoute,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
