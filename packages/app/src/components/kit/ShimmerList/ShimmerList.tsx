/*
 * Shows placeholder rows until the real rows have loaded, then the children in their place.
 */
import type { ReactNode } from 'react';
import { ShimmerListItem, type ShimmerListItemProps } from './ShimmerListItem';

type ShimmerListProps = Partial<ShimmerListItemProps> & {
  /** Whether the rows have loaded. */
  visible?: boolean;
  itemCount?: number;
  children?: ReactNode;
};

/**
 * An undefined `visible` counts as still loading. The avatar and subtitle settings reach the
 * placeholders only, not the children.
 */
export const ShimmerList = ({
  visible,
  itemCount = 3,
  showAvatar = true,
  showSubtitle = true,
  children,
}: ShimmerListProps) =>
  visible
    ? children
    : Array.from({ length: itemCount }, (_, index) => (
        <ShimmerListItem key={index} showAvatar={showAvatar} showSubtitle={showSubtitle} />
      ));
