/*
 * Drives `Picker` and `Select` through a form and the sheet, the way a customer would. `Form`
 * watches its values and writes them as JSON into a text, which `held` parses again. So a test can
 * compare what the form stores with what a field shows. A field is found by its spoken name, and a
 * press on it has to come before any search for rows, since these exist only while the sheet is
 * open.
 */
import { render, screen, userEvent, within } from '@testing-library/react-native';
import { useForm, useWatch } from 'react-hook-form';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BottomSheetProvider } from '../BottomSheetProvider/BottomSheetProvider';
import { Select } from '../Select/Select';
import { Text } from '../Text/Text';
import { Picker } from './Picker';

const installments = ['1x sem juros', '2x sem juros', '3x sem juros'];
const states = [
  { label: 'Bahia', value: 5 },
  { label: 'Paraná', value: 16 },
];
/**
 * `SafeAreaProvider` holds its children back until it knows the insets, and no native side
 * measures them in a test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

function Form({ disabled, onSubmit }: { disabled?: boolean; onSubmit?: () => void }) {
  // Neither value is among the options: `installments.indexOf('1')` is -1, so no row is marked at
  // first.
  const { control } = useForm({ defaultValues: { installments: '1', state: 0 } });
  const held = useWatch({ control });
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <BottomSheetProvider>
        <Picker
          control={control}
          name="installments"
          label="Parcelas"
          modalTitle="Em quantas vezes?"
          options={installments}
          onSubmitEditing={onSubmit}
        />
        <Select control={control} name="state" label="Estado" items={states} disabled={disabled} />
        <Text testID="held">{JSON.stringify(held)}</Text>
      </BottomSheetProvider>
    </SafeAreaProvider>
  );
}

const field = (name: string) => screen.getByRole('combobox', { name });
const held = () => JSON.parse(screen.getByTestId('held').props.children);

test('a choice from the sheet becomes the value, and is marked when the sheet opens again', async () => {
  const onSubmit = jest.fn();
  await render(<Form onSubmit={onSubmit} />);
  expect(within(field('Parcelas')).getByText('1')).toBeOnTheScreen();

  await userEvent.press(field('Parcelas'));
  expect(screen.getByText('Em quantas vezes?')).toBeOnTheScreen();
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  await userEvent.press(screen.getByRole('radio', { name: /3x/ }));

  expect(screen.queryByRole('radio')).toBeNull();
  // The whole text is stored, as `Picker` writes `options[index]`, here with index 2.
  expect(held().installments).toBe('3x sem juros');
  expect(onSubmit).toHaveBeenCalledTimes(1);
  await userEvent.press(field('Parcelas'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/3x/);
});

test('a select holds the value behind the chosen label, and can be emptied', async () => {
  const { rerender } = await render(<Form />);
  await userEvent.press(field('Estado'));
  await userEvent.press(screen.getByRole('radio', { name: /Paraná/ }));
  expect(within(field('Estado')).getByText('Paraná')).toBeOnTheScreen();
  // The field shows the label, while the form holds the number that belongs to it.
  expect(held().state).toBe(16);
  await userEvent.press(field('Estado'));
  // `useOptionSheet` offers this row only while an option is chosen, so the choice of Paraná has
  // to come first.
  await userEvent.press(screen.getByRole('button', { name: /Limpar/ }));
  expect(held().state).toBe('');

  await rerender(<Form disabled />);
  await userEvent.press(field('Estado'));
  expect(screen.queryByRole('radio')).toBeNull();
});
