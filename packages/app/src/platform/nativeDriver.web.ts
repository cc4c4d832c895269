/**
 * Animations in browsers run in JavaScript, without a native driver.
 */
export const useNativeDriver = false;
