interface Frame {
  x: number;
  y: number;
  width: number;
}

/** What the laid-out tags have told so far. */
export interface MeasuredRow {
  /** Where the first row stands. */
  top?: number;
  /** Position of the last tag that shows while the row is collapsed. */
  cut?: number;
}

/**
 * Takes the frame of one more tag. The first tag beyond the first row that passes the middle is the last to show:
 * the tag that opens the others needs room beside it. The first tag's own frame starts the measuring afresh.
 */
export function measureTag(row: MeasuredRow, index: number, frame: Frame, middle: number): MeasuredRow {
  if (index === 0) return { top: frame.y };
  if (row.cut !== undefined || row.top === undefined) return row;
  const isCut = frame.y > row.top && frame.x + frame.width > middle;
  return isCut ? { ...row, cut: index } : row;
}

/** The first tags, with the selected one in the last place should it be further back. */
export function collapsedTags<Tag extends { id: string }>(
  tags: readonly Tag[],
  cut: number,
  selectedId?: string,
): Tag[] {
  const selected = tags.findIndex(({ id }) => id === selectedId);
  const shown = tags.slice(0, cut + 1);
  return selected > cut ? [...shown.slice(0, cut), tags[selected]] : shown;
}
