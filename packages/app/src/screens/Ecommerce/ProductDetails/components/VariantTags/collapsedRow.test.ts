/*
 * Runs the row-breaking and the choice of collapsed tags on plain numbers and ids, without a
 * layout.
 */
import { collapsedTags, lastTagShown } from './collapsedRow';

// With 360 to fill, 200 and 150 make the first row; 150 + 90 = 240 then passes 180, so index 3
// ends it.
test.each<[string, index: number | undefined, widths: (number | undefined)[]]>([
  ['one row', undefined, [120, 120, 110]],
  ['a few in the second row', undefined, [200, 150, 90, 80]],
  ['a full second row', 3, [200, 150, 150, 90, 90, 90]],
  ['a long tag in the second row', 1, [200, 300, 90]],
  ['only the last tag past the middle', undefined, [200, 150, 150, 90]],
  ['a tag that is not laid out yet', undefined, [200, 150, undefined, 90, 90, 90]],
])('%s: the last tag that shows is %s', (_, index, widths) => expect(lastTagShown(widths, 360)).toBe(index));

test('the chosen variant is always among the tags that show', () => {
  const tags = [...'abcdefghij'].map((id) => ({ id }));
  const shown = (selectedId?: string) =>
    collapsedTags(tags, 4, selectedId)
      .map(({ id }) => id)
      .join('');
  // 'e' is index 4 and still shows, whereas 'h' takes its place.
  expect([shown(), shown('c'), shown('e'), shown('h')]).toEqual(['abcde', 'abcde', 'abcde', 'abcdh']);
});
