import type { PropsWithChildren } from 'react';

export type WhenNearProps = PropsWithChildren<{
  /** Whether it is there from the start. */
  isFirst?: boolean;
  /** The room that it will take, at the least. */
  height: number;
}>;
