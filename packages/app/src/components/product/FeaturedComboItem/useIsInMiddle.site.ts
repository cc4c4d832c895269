import { useRef } from 'react';
import type { View } from 'react-native';

/** A mouse has to find the button wherever the card stands. */
export const useIsInMiddle = () => ({ edge: useRef<View>(null), isInMiddle: true });
