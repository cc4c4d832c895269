import { space } from './tokens';

/** Header options for all navigators, so that their headers look the same. */
export const alignedHeader = {
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  // headers drawn in JavaScript lack the margin that a phone's native header has
  headerLeftContainerStyle: { paddingStart: space.t3 },
  headerRightContainerStyle: { paddingEnd: space.t3 },
} as const;
