/*
 * Checks what a customer reads in the card: how each kind of value is written, which parts are
 * left out, and that the button outlasts loading. Renders go through one helper that always passes
 * a button, and amounts are compared after their special spaces are made plain.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Totalizer, type TotalizerInfo, type TotalizerLine } from './Totalizer';

const show = (totalizerInfo: TotalizerInfo, props?: { isLoading?: boolean; showTotal?: boolean }) =>
  render(<Totalizer totalizerInfo={totalizerInfo} NestedButton={<Text>Avançar</Text>} {...props} />);

/** Amounts contain non-breaking spaces. */
const plain = (text: string) => text.replaceAll('\u00a0', ' ');

// The space before each amount comes from the template in `Line`; with the minus sign there are
// two. A negative number keeps its own sign, behind the currency.
test.each<[Omit<TotalizerLine, 'label'>, string]>([
  [{ value: 2.5 }, ' R$ 2,50'],
  [{ value: 0 }, ' R$ 0,00'],
  [{ value: 5, showMinusSign: true }, '-  R$ 5,00'],
  [{ value: -5 }, ' R$ -5,00'],
  [{ value: 'Grátis' }, ' Grátis'],
])('a line with %o reads "%s"', async (line, text) => {
  await show({ totals: [{ label: 'Frete', ...line }] });
  expect(screen.getByText(text, { normalizer: plain })).toBeOnTheScreen();
});

test('a hidden line takes no place among the others', async () => {
  const explain = jest.fn();
  await show({
    totals: [
      { label: 'Taxa', value: 0, hide: true },
      { label: 'Frete', value: 9, action: explain },
    ],
  });
  expect(screen.queryByText('Taxa')).toBeNull();
  // Hidden lines are dropped before numbering, so the second entry is number 0.
  await fireEvent.press(screen.getByTestId('action-0'));
  expect(explain).toHaveBeenCalled();
});

test.each<[string, TotalizerInfo, boolean, string[]]>([
  ['nothing', {}, false, []],
  ['no amount', { total: 0, disclaimerText: false, warningText: '' }, false, []],
  ['an amount', { total: 102.5 }, false, ['Subtotal', 'R$ 102,50']],
  ['a final amount', { total: 102.5 }, true, ['Total', 'R$ 102,50']],
  ['notes', { disclaimerText: 'Falta o frete', warningText: 'Mínimo' }, false, ['Falta o frete', 'Mínimo']],
])('%s', async (_, info, showTotal, texts) => {
  await show(info, { showTotal });
  // Reads the texts in screen order, so the comparison also proves their order. The button makes
  // sure there is at least one to find.
  const shown = screen.getAllByText(/\w/).map(({ props }) => plain([props.children].flat().join('')));
  expect(shown).toEqual([...texts, 'Avançar']);
});

test('the button shows even while the amounts load', async () => {
  await show({ totals: [{ label: 'Frete', value: 9 }], total: 9 }, { isLoading: true });
  expect(screen.queryByText('Frete')).toBeNull();
  expect(screen.getByText('Avançar')).toBeOnTheScreen();
});
