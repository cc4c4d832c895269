/*
 * Describes one row as a tree of shapes, an optional round avatar beside one or two lines of text,
 * and has `Shimmer` draw it.
 */
import { space } from '~/theme/tokens';
import { Shimmer, type Shape } from '../Shimmer/Shimmer';

export type ShimmerListItemProps = { showAvatar: boolean; showSubtitle: boolean };

const avatar = { width: 60, height: 60, borderRadius: 30, marginRight: 10 };

/** A placeholder as high as a row. */
export function ShimmerListItem({ showAvatar, showSubtitle }: ShimmerListItemProps) {
  // The light goes from left to right: the avatar has turn 0 by default and the texts follow with
  // 1. Without an avatar the first text takes turn 0 and the subtitle stays at 1.
  const textTurn = showAvatar ? 1 : 0;
  const texts: Shape[] = [{ marginBottom: 5, turn: textTurn }];
  if (showSubtitle) texts.push({ turn: 1 });
  return (
    <Shimmer
      shape={{
        flexDirection: 'row',
        marginBottom: space.t4,
        parts: [...(showAvatar ? [avatar] : []), { justifyContent: 'center', minHeight: 40, parts: texts }],
      }}
    />
  );
}
