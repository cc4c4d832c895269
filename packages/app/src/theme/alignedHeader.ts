import { space } from './tokens';

/** For every navigator, so that headers stay the same from one to the next. */
export const alignedHeader = {
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  // a phone's own header keeps this distance by itself
  headerLeftContainerStyle: { paddingStart: space.t3 },
  headerRightContainerStyle: { paddingEnd: space.t3 },
} as const;
