/** What screens use of the navigation library: the one door to it, behind which the storefront has its own. */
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
