/*
 * Runs the upload field in a real form with a mocked document picker. The form's value is printed
 * as JSON into a text beside the field, so that the tests can compare what the form holds as well
 * as what the customer sees.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useForm, useWatch } from 'react-hook-form';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { pickDocument } from '~/platform/pickDocument';
import { SnackBarProvider } from '../SnackBar/SnackBarProvider';
import { Text } from '../Text/Text';
import { FileUpload } from './FileUpload';

jest.mock('~/platform/pickDocument');
const picked = jest.mocked(pickDocument);

/**
 * The size is only stated, so a document of 25 MB can be tested without creating its content.
 */
const document = (name: string, size: number) => ({ name, size, readBase64: async () => 'JVBERi0=' });
const mebibyte = 1024 * 1024;
/**
 * Without initial metrics, the provider would wait for a native measurement before it renders its
 * children.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

function Form() {
  const { control } = useForm({ defaultValues: { file: { name: '', base64: '' } } });
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <SnackBarProvider>
        <FileUpload control={control} name="file" label="Anexo" title="Selecione" subtitle="Até 25 MB" />
        <Text testID="held">{JSON.stringify(useWatch({ control, name: 'file' }))}</Text>
      </SnackBarProvider>
    </SafeAreaProvider>
  );
}

const held = () => JSON.parse(screen.getByTestId('held').props.children);
/**
 * The name is matched from its start, so the button 'Excluir anexo' isn't found here.
 */
const choose = () => userEvent.press(screen.getByRole('button', { name: /^Anexo/ }));

test('a document may have up to 25 MB, and deleting it empties the form’s name and content', async () => {
  await render(<Form />);
  const largest = { name: 'currículo.pdf', base64: 'data:image;base64,JVBERi0=' };
  picked.mockResolvedValueOnce(document('currículo.pdf', 25 * mebibyte));
  await choose();
  expect(held()).toEqual(largest);

  // The limit is inclusive: 25 × 1,048,576 = 26,214,400 bytes pass, and one byte more is refused.
  // The refusal leaves the former document in the form.
  picked.mockResolvedValueOnce(document('filme.pdf', 25 * mebibyte + 1));
  await choose();
  expect(screen.getByText('Tamanho máximo de arquivo 25MB')).toBeOnTheScreen();
  expect(held()).toEqual(largest);

  // A picker that gives `null` also leaves the former document in place.
  picked.mockResolvedValueOnce(null);
  await choose();
  expect(held()).toEqual(largest);

  await userEvent.press(screen.getByRole('button', { name: 'Excluir anexo' }));
  expect(held()).toEqual({ name: '', base64: '' });
  expect(screen.getByText('Selecione')).toBeOnTheScreen();
});

test('a document that can’t be read shows an error', async () => {
  await render(<Form />);
  // Here the picker itself rejects; the field shows a message and the form's value stays empty.
  picked.mockRejectedValueOnce(new Error('unreadable'));
  await choose();
  expect(screen.getByText(/^Tipo de arquivo inválido/)).toBeOnTheScreen();
  expect(held()).toEqual({ name: '', base64: '' });
});
