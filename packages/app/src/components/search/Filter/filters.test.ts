/*
 * Checks on plain data, without rendering, how options are chosen and cleared and when the
 * filters' button shows its dot. The cases share two options and one filter definition, and spread
 * their own selection or default over it.
 */
import { choose, FilterType, isFiltered, selectionOf, type FilterDefinition, type Filters } from './filters';

const [estancia, frescor] = [
  { id: 'estancia', value: 'Estância' },
  { id: 'frescor', value: 'Frescor' },
];

test('a single choice replaces the one before; a multiple selection grows and shrinks', () => {
  const { SINGLE_CHOICE, MULTIPLE_SELECTION } = FilterType;
  expect(choose(SINGLE_CHOICE, [estancia], frescor)).toEqual([frescor]);
  // Pressing the chosen option again keeps it: a single choice can be swapped, but not emptied by
  // a press.
  expect(choose(SINGLE_CHOICE, [estancia], { ...estancia })).toEqual([estancia]);
  expect(choose(MULTIPLE_SELECTION, [estancia], frescor)).toEqual([estancia, frescor]);
  // The copy is another object with the same id and value. It removes the option only because
  // options are compared by content, not by identity.
  expect(choose(MULTIPLE_SELECTION, [estancia, frescor], { ...estancia })).toEqual([frescor]);
});

const brands: FilterDefinition = {
  type: FilterType.MULTIPLE_SELECTION,
  options: [estancia, frescor],
  showBadgeIfNotDefault: true,
};

// The slider keeps the type of `brands`, because `isFiltered` doesn't read the type. Its default
// is a lone option and its selection a list of one, which must count as equal.
test.each<[string, Filters, boolean]>([
  ['nothing chosen', { brands }, false],
  ['a brand', { brands: { ...brands, initialSelection: [estancia] } }, true],
  [
    'a slider over its whole range',
    { prices: { ...brands, initialSelection: [{ value: 3 }], default: { value: 3 } } },
    false,
  ],
  [
    'a sort order, which never shows the dot',
    { sort_by: { ...brands, initialSelection: estancia, showBadgeIfNotDefault: false } },
    false,
  ],
])('dot on the button for %s', (_, filters, hasDot) => {
  expect(isFiltered(filters)).toBe(hasDot);
});

test('clearing brings back each default, or no choice where there is none', () => {
  const filters = { brands, sort_by: { ...brands, default: frescor } };
  expect(selectionOf(filters, 'default')).toEqual({ brands: [], sort_by: [frescor] });
});
