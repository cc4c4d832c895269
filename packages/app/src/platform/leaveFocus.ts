import type { View } from 'react-native';

/**
 * Moves the keyboard's focus out of a view that is about to go, so that the tab key next leads to the control before it.
 * Phones have no such focus.
 */
export const leaveFocus = (_view: View | null) => {};
