import { useRef } from 'react';
import type { View } from 'react-native';

/** The storefront always shows the card's button, so that a customer with a mouse can see where to click. */
export const useIsInMiddle = () => ({ edge: useRef<View>(null), isInMiddle: true });
