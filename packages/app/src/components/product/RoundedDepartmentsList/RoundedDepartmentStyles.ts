import { StyleSheet } from 'react-native';
import { space } from '~/theme/tokens';

/** A picture in its frame with the name under it, and its part of the strip. */
export const sizes = { frame: 60, height: 80, width: 78 } as const;

export const styles = StyleSheet.create({
  department: {
    minWidth: sizes.width,
    minHeight: sizes.height,
    paddingHorizontal: space.t1,
    alignItems: 'center',
  },
  frame: {
    width: sizes.frame,
    height: sizes.frame,
    marginBottom: space.t1,
    borderRadius: sizes.frame / 2,
    overflow: 'hidden',
  },
});
