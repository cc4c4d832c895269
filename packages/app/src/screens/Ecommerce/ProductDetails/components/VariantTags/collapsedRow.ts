/**
 * Position of the last tag that shows while the tags are collapsed: the first one beyond the first row that passes
 * the middle, as the tag that opens the others needs room beside it. Undefined where nothing is left to hide.
 */
export function cutOf(widths: readonly (number | undefined)[], rowWidth: number): number | undefined {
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
