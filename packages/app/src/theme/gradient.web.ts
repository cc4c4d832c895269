/*
 * Hands a CSS gradient to the browser's `backgroundImage`, typed like the phone's function.
 */
import type { ViewStyle } from 'react-native';
import type * as phone from './gradient';

export const gradient = ((css) => ({ backgroundImage: css }) as ViewStyle) satisfies typeof phone.gradient;
