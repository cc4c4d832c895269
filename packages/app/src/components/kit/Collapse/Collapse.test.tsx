/*
 * Steps through the 400 ms of the height animation with fake timers, to check when the content is
 * hidden and that reopening in time prevents it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../Text/Text';
import { Collapse } from './Collapse';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * `act` applies the state change that the end of an animation brings.
 */
const wait = (time: number) => act(async () => void jest.advanceTimersByTime(time));

test('the content is hidden only after the closing animation, and stays if it is opened again before that', async () => {
  await render(
    <Collapse title="Ver mais" closeTitle="Ver menos">
      <Text>Contém lactose</Text>
    </Collapse>,
  );
  // The closed content is mounted but not displayed, so the query has to include hidden elements.
  const content = screen.getByText('Contém lactose', { includeHiddenElements: true });
  expect(content).not.toBeVisible();

  await press('Ver mais');
  expect(content).toBeVisible();
  await wait(500);

  await press('Ver menos');
  // Halfway through the closing.
  await wait(200);
  await press('Ver mais');
  await wait(1000);
  expect(content).toBeVisible();

  await press('Ver menos');
  await wait(300);
  expect(content).toBeVisible();
  // 500 ms in all, past the end.
  await wait(200);
  expect(content).not.toBeVisible();
});
