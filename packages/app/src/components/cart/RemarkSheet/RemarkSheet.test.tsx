/*
 * Drives the remark sheet as a customer would: a press opens it, then text is typed, saved or
 * given up, and the tests look at the field and at what reached `onSave`. The parent component
 * holds the open state, so the sheet goes away only once it has called `onClose`.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { RemarkSheet } from './RemarkSheet';

const onSave = jest.fn();
// A reset also drops a rejection that is still queued, so one test's failing save can't leak into
// the next.
beforeEach(() => onSave.mockReset());

function Order({ remark, keepsDraft }: { remark?: string; keepsDraft?: boolean }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>Order</Text>
      <RemarkSheet
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        remark={remark}
        onSave={onSave}
        placeholder="Ex.: deixar na portaria"
        keepsDraft={keepsDraft}
      />
    </>
  );
}

const open = () => userEvent.press(screen.getByText('Order'));
/**
 * Gives null in place of throwing when the sheet is closed, which `closed` relies on.
 */
const field = () => screen.queryByTestId('remarkInput');
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const closed = () => waitFor(() => expect(field()).toBeNull());

test('a remark is saved exactly as typed, and an empty text deletes it', async () => {
  await render(<Order remark="com o zelador" />);
  // The parent never takes over the saved text, so both rounds start from the same remark.
  for (const text of [' na portaria ', '']) {
    await open();
    await userEvent.clear(field()!);
    if (text) await userEvent.type(field()!, text);
    await press('Salvar');
    await closed();
    expect(onSave).toHaveBeenLastCalledWith(text);
  }
});

test('spaces alone are refused', async () => {
  await render(<Order />);
  await open();
  await userEvent.type(field()!, '   ');
  await press('Salvar');
  expect(screen.getByText('Impossível adicionar mensagem vazia.')).toBeOnTheScreen();
  expect(onSave).not.toHaveBeenCalled();
});

test.each([
  [false, 'bem verdes'],
  [true, 'bem verdes e grandes'],
])('the sheet reopens with the unsaved text only if it keeps drafts: %s', async (keepsDraft, shown) => {
  await render(<Order remark="bem verdes" keepsDraft={keepsDraft} />);
  await open();
  // Typing appends to the text in the field: "bem verdes" becomes "bem verdes e grandes".
  await userEvent.type(field()!, ' e grandes');
  await press('Fechar');
  await closed();
  await open();
  expect(field()).toHaveDisplayValue(shown);
});

test('a remark that can’t be saved stays in the sheet', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  onSave.mockRejectedValueOnce(new Error('offline'));
  await render(<Order />);
  await open();
  await userEvent.type(field()!, 'na portaria');
  await press('Salvar');
  expect(field()).toHaveDisplayValue('na portaria');
  expect(warn).toHaveBeenCalledWith('error on save remark', expect.any(Error));
  warn.mockRestore();

  // Only one rejection was queued, so this second save succeeds and closes the sheet.
  await press('Salvar');
  await closed();
});
