/*
 * Tests the swiper from outside, by its labels and its heading. Timers are fake because a timeout
 * ends the placeholder, and scrolling is replaced by a mock that reports the new offset at once.
 * Each test goes through open, which waits until the pages show.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text, type ScrollViewProps } from 'react-native';
import { Swiper, type SwiperProps } from './Swiper';

const steps = [
  { title: 'Compre de casa', text: 'A gente entrega.' },
  { title: 'Ou retire', text: 'No caminho do trabalho.' },
  { title: 'Por onde começamos?', addInContent: <Text>Comprar online</Text> },
];

beforeEach(() => {
  jest.useFakeTimers();
  // Nothing scrolls natively in a test, so the mock hands the requested offset to the view's own
  // onScroll, as a finished scroll would.
  jest
    .spyOn(ScrollView.prototype as unknown as { scrollTo(to: { x: number }): void }, 'scrollTo')
    .mockImplementation(function (this: { props: ScrollViewProps }, { x }) {
      this.props.onScroll?.({ nativeEvent: { contentOffset: { x, y: 0 } } } as never);
    });
});
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(async () => void jest.advanceTimersByTime(time));
const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
/**
 * Text renders a heading as an array of parts, hence the join. The query throws on several
 * matches, so it must find the current page's heading alone.
 */
const page = () => screen.queryByRole('heading')?.props.children?.join('') ?? 'placeholder';

async function open(props?: Partial<SwiperProps>) {
  const view = await render(<Swiper steps={steps} {...props} />);
  await wait(1000);
  return view;
}

test('the button leads through the pages to the last one, which shows its own content in place of the buttons', async () => {
  await open();
  expect(page()).toBe('Compre de casa');
  await press('Próximo');
  expect(page()).toBe('Ou retire');
  await press('Próximo');
  expect(page()).toBe('Por onde começamos?');
  expect(screen.getByText('Comprar online')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Próximo')).toBeNull();
  expect(screen.queryByText('Pular tutorial')).toBeNull();
});

test('skipping leads to the last page, and each dot to its page', async () => {
  await open({ controlsProps: { dotsTouchable: true } });
  await press('Pular tutorial');
  expect(page()).toBe('Por onde começamos?');
  await press('Página 2');
  expect(page()).toBe('Ou retire');
});

// The second change comes 600 ms after the first, and the page shows at 600 + 399 + 1 = 1000 ms.
// The last wait runs past the second timer, due at 1600 ms, which must not bring the placeholder
// back.
test('new steps begin at the given page, a second after the first change', async () => {
  const { rerender } = await open({ from: 1 });
  await press('Próximo');
  await rerender(<Swiper from={1} steps={[...steps]} />);
  expect(page()).toBe('placeholder');
  await wait(600);
  await rerender(<Swiper from={1} steps={[...steps]} loading />);
  await wait(399);
  expect(page()).toBe('placeholder');
  await wait(1);
  expect(page()).toBe('Ou retire');
  await wait(1000);
  expect(page()).toBe('Ou retire');
});
