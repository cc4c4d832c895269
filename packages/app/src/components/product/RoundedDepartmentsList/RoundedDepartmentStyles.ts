import { StyleSheet } from 'react-native';
import { fontSizes, space, typeSize } from '~/theme/tokens';

/** `frame` is the diameter of the round picture; `width` and `height` hold the picture with the name below it. */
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
  name: typeSize(fontSizes.xs),
});
