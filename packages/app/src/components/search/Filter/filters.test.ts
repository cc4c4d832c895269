import { choose, FilterType, isFiltered, selectionOf, type FilterDefinition, type Filters } from './filters';

const [estancia, frescor] = [
  { id: 'estancia', value: 'Estância' },
  { id: 'frescor', value: 'Frescor' },
];

test('one choice replaces another, and several are put beside each other', () => {
  const { SINGLE_CHOICE, MULTIPLE_SELECTION } = FilterType;
  expect(choose(SINGLE_CHOICE, [estancia], frescor)).toEqual([frescor]);
  expect(choose(SINGLE_CHOICE, [estancia], { ...estancia })).toEqual([estancia]);
  expect(choose(MULTIPLE_SELECTION, [estancia], frescor)).toEqual([estancia, frescor]);
  expect(choose(MULTIPLE_SELECTION, [estancia, frescor], { ...estancia })).toEqual([frescor]);
});

const brands: FilterDefinition = {
  type: FilterType.MULTIPLE_SELECTION,
  options: [estancia, frescor],
  showBadgeIfNotDefault: true,
};

test.each<[string, Filters, boolean]>([
  ['nothing chosen', { brands }, false],
  ['a brand', { brands: { ...brands, initialSelection: [estancia] } }, true],
  [
    'the range there is',
    { prices: { ...brands, initialSelection: [{ value: 3 }], default: { value: 3 } } },
    false,
  ],
  [
    'an order of its own',
    { sort_by: { ...brands, initialSelection: estancia, showBadgeIfNotDefault: false } },
    false,
  ],
])('%s: the mark on the button', (_, filters, isMarked) => {
  expect(isFiltered(filters)).toBe(isMarked);
});

test('clearing brings back each default, an absent one as none', () => {
  const filters = { brands, sort_by: { ...brands, default: frescor } };
  expect(selectionOf(filters, 'default')).toEqual({ brands: [], sort_by: [frescor] });
});
