import type { PropsWithChildren } from 'react';

export type WhenNearProps = PropsWithChildren<{
  /** Whether the block is mounted from the start. */
  isFirst?: boolean;
  /** The block's least height, which is reserved until it is mounted. */
  height: number;
}>;
