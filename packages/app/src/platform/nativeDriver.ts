/** Whether animations can run outside of JavaScript. */
export const useNativeDriver: boolean = true;
