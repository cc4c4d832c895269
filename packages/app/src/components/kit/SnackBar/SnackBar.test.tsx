/*
 * Drives the message bars through real buttons under a fake clock. Two forms stand for two callers
 * of `useSnackBar`, which shows that bars belong to callers, and that a second message reuses the
 * caller's bar and starts its time again. The second test covers the link between messages and
 * actions run by `useOneAtATime`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { Button } from '../Button/Button';
import { SnackBarProvider } from './SnackBarProvider';
import { useSnackBar } from './useSnackBar';

function Form({ name }: { name: string }) {
  const { showSnackbar } = useSnackBar();
  return (
    <>
      <Button onPress={() => showSnackbar(`${name} salvo`, 'success')}>{`Salvar ${name}`}</Button>
      <Button onPress={() => showSnackbar(`${name} com erro`, 'danger')}>{`Falhar ${name}`}</Button>
    </>
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * `act` lets React draw the state changes that the timers cause before the next check.
 */
const wait = (time: number) => act(async () => void jest.advanceTimersByTime(time));
/**
 * Gives the texts from top to bottom, so the checks also cover the order of the bars.
 */
const shown = () => screen.queryAllByText(/ salvo$| com erro$/).map((text) => text.props.children);

test('a caller has one message at a time, in the colours of the last, and it leaves after its time', async () => {
  await render(
    <SnackBarProvider>
      <Form name="Cartão" />
      <Form name="Endereço" />
    </SnackBarProvider>,
  );
  await press('Salvar Cartão');
  await press('Salvar Endereço');
  expect(shown()).toEqual(['Cartão salvo', 'Endereço salvo']);

  await wait(4000);
  // At 4000 ms the first bar gets a new text and a full 5000 ms again, while the second has 1000
  // ms left. The bar keeps its place above the other.
  await press('Falhar Cartão');
  expect(shown()).toEqual(['Cartão com erro', 'Endereço salvo']);
  expect(screen.getByText('Cartão com erro')).toHaveStyle({ color: '#D03111' });

  // At 5000 ms the second bar leaves; the first stays until 9000 ms, which the next wait reaches.
  await wait(1000);
  expect(shown()).toEqual(['Cartão com erro']);
  await wait(4000);
  expect(shown()).toEqual([]);
  // The caller's bar is gone by now, so this must open a new one: an update of the old id would
  // show nothing.
  await press('Salvar Cartão');
  expect(shown()).toEqual(['Cartão salvo']);
});

test('an action that begins again takes away what it showed last, and nothing else', async () => {
  let hasFailed = false;
  function Order() {
    const { showSnackbar } = useSnackBar();
    const [order] = useOneAtATime(async () => {
      // Only the first run shows a message, so if it disappears in the second run, the new start
      // of the action took it away and not a replacement.
      if (!hasFailed) showSnackbar('Compra com erro', 'danger');
      hasFailed = true;
    });
    return <Button onPress={() => void order()}>Finalizar</Button>;
  }
  await render(
    <SnackBarProvider>
      <Order />
      <Form name="Endereço" />
    </SnackBarProvider>,
  );
  await press('Finalizar');
  await press('Salvar Endereço');
  expect(shown()).toEqual(['Compra com erro', 'Endereço salvo']);
  await press('Finalizar');
  expect(shown()).toEqual(['Endereço salvo']);
});
