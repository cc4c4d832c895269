import { collapsedTags, measureTag, type MeasuredRow } from './collapsedRow';

const cutOf = (frames: [x: number, y: number, width: number][]) =>
  frames.reduce<MeasuredRow>((row, [x, y, width], index) => measureTag(row, index, { x, y, width }, 195), {})
    .cut;

test.each<[string, cut: number | undefined, frames: [number, number, number][]]>([
  [
    'one row',
    undefined,
    [
      [0, 0, 120],
      [120, 0, 120],
      [240, 0, 110],
    ],
  ],
  [
    'a few in the second row',
    undefined,
    [
      [0, 8, 200],
      [200, 8, 150],
      [0, 58, 90],
      [90, 58, 90],
    ],
  ],
  [
    'a full second row',
    3,
    [
      [0, 0, 200],
      [200, 0, 150],
      [0, 50, 150],
      [150, 50, 90],
      [240, 50, 90],
      [0, 100, 90],
    ],
  ],
  [
    'a long tag in the second row',
    1,
    [
      [0, 0, 200],
      [0, 50, 300],
      [0, 100, 90],
    ],
  ],
])('%s: the last tag that shows is %s', (_, cut, frames) => expect(cutOf(frames)).toBe(cut));

test('what moves after the cut changes nothing until the first tag is laid out anew', () => {
  const cut = { top: 0, cut: 4 };
  expect(measureTag(cut, 3, { x: 180, y: 50, width: 90 }, 195)).toBe(cut);
  expect(measureTag(cut, 0, { x: 0, y: 4, width: 90 }, 195)).toEqual({ top: 4 });
});

test('the chosen variant is always among the tags that show', () => {
  const tags = [...'abcdefghij'].map((id) => ({ id }));
  const shown = (selectedId?: string) =>
    collapsedTags(tags, 4, selectedId)
      .map(({ id }) => id)
      .join('');
  expect([shown(), shown('c'), shown('e'), shown('h')]).toEqual(['abcde', 'abcde', 'abcde', 'abcdh']);
});
