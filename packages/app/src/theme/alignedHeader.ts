import { space } from './tokens';

/** Header options for all navigators, so that their headers look the same. */
export const alignedHeader = {
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  // headers drawn in JavaScript lack the margin that a phone's native header has
  headerLeftContainerStyle: { paddingStart: space.t3 },
  headerRightContainerStyle: { paddingEnd: space.t3 },
  // iOS 26 would draw a glass capsule behind the buttons
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
} as const;
