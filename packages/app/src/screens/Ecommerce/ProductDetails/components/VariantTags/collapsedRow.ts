/**
 * The index of the last tag that shows while the tags are collapsed. It is the first one after the first row that
 * reaches beyond the middle, so that the tag for the hidden ones fits beside it. Undefined if all tags can show.
 */
export function lastTagShown(widths: readonly (number | undefined)[], rowWidth: number): number | undefined {
  let end = 0;
  let isFirstRow = true;
  for (const [index, width] of widths.entries()) {
    if (width === undefined) return undefined; // not laid out yet
    if (end > 0 && end + width > rowWidth) {
      end = 0;
      isFirstRow = false;
    }
    end += width;
    if (!isFirstRow && end > rowWidth / 2) return index < widths.length - 1 ? index : undefined;
  }
  return undefined;
}

/** The tags that show while they are collapsed. A selected tag that would be hidden takes the place of the last one. */
export function collapsedTags<Tag extends { id: string }>(
  tags: readonly Tag[],
  lastShown: number,
  selectedId?: string,
): Tag[] {
  const selected = tags.findIndex(({ id }) => id === selectedId);
  const shown = tags.slice(0, lastShown + 1);
  return selected > lastShown ? [...shown.slice(0, lastShown), tags[selected]] : shown;
}
