import type { ViewStyle } from 'react-native';
import type { gradient as onPhones } from './gradient';

export const gradient = ((css) => ({ backgroundImage: css }) as ViewStyle) satisfies typeof onPhones;
