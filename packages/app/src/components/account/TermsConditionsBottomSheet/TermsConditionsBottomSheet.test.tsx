/*
 * Runs the terms sheet against a gateway opened afresh for each test, with a customer logged in.
 * The tests do what a phone would: they report the text's sizes and scroll offsets as events, wait
 * for the button to unlock, press it, then check what the gateway has stored or been asked. `draw`
 * has to come before `scrollTo` can count, because the text ignores offsets until it knows both
 * its visible and its whole height.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { Gateway } from '../../../../../gateway/src/gateway';
import { useApp } from '~/contexts/app/AppProvider';
import { logInAs, openGateway, renderWithGateway } from '~/testing/renderWithGateway';
import { TermsConditionsBottomSheet } from './TermsConditionsBottomSheet';
import { TermsToAccept } from './TermsToAccept';
import type { TermsConditionsBottomSheetProps } from './useTermsConditionsBottomSheet';

/**
 * Finds the button whether or not it is locked, so a test can wait for the sheet and then look at
 * the button's state.
 */
const button = (name = 'Li e aceito') => screen.findByRole('button', { name });
/** The button stays locked for a moment even if the whole text is in sight. */
const accept = async () =>
  userEvent.press(await screen.findByRole('button', { name: 'Li e aceito', disabled: false }));
const text = () => screen.getByTestId('termsFlatListScroll');

/** Reports the text's sizes, as a phone does once it has drawn it. */
async function draw(height: number, whole: number) {
  await fireEvent(text(), 'layout', { nativeEvent: { layout: { height } } });
  await fireEvent(text(), 'contentSizeChange', 390, whole);
}
const scrollTo = (y: number) => fireEvent.scroll(text(), { nativeEvent: { contentOffset: { x: 0, y } } });

let gateway: Gateway;
beforeEach(async () => {
  gateway = await openGateway();
  await logInAs('joao@exemplo.com.br');
});

test('the customer has to read and accept the shop’s terms, then the club’s', async () => {
  await renderWithGateway(<TermsToAccept />, { gateway });

  await screen.findByText('Termos de compra do Pomarim');
  await draw(1000, 1000); // a phone first draws the sheet as high as its text
  // The first draw looked like the end of the text and started the timer that unlocks the button.
  // Now 0 + 600 falls short of 1000, which clears that timer.
  await draw(600, 1000);
  // 300 + 600 = 900 is still too far from 1000.
  await scrollTo(300);
  expect(await button()).toBeDisabled();
  // 395 + 600 = 995 is 5 short of the end, which is near enough. Scrolling back up afterwards must
  // not lock the button again.
  await scrollTo(395);
  await scrollTo(0);
  await accept();

  await screen.findByText('Regulamento do Clube Pomarim');
  await draw(600, 500); // all of it is in sight
  // Nothing can be scrolled here, so the button unlocks only when the timer has run out.
  expect(await button()).toBeDisabled();
  await accept();

  const joao = gateway.account('pomarim').consumers.find(({ id }) => id === 'joao');
  // The press closes the sheet without waiting for the request, so the record may change later.
  await waitFor(() =>
    expect(joao).toMatchObject({
      lastEcommerceAcceptedTermsVersion: '2026.1',
      lastAcceptedTermsVersion: '2026.2',
    }),
  );
  expect(screen.queryByText(/^(Termos|Regulamento)/)).toBeNull();
});

test('terms whose agreement couldn’t be recorded are shown once more; then the customer may go on', async () => {
  // Two failures cover the first attempt and the one repeat that the sheet offers.
  gateway.control.next({ operation: 'UpdateConsumer', times: 2, error: { message: 'Agora não' } });
  await renderWithGateway(<TermsToAccept />, { gateway });

  await screen.findByText('Termos de compra do Pomarim');
  await draw(600, 500);
  // The sheet remembers that its text was read, so the second round needs no new `draw`.
  for (const times of [1, 2]) {
    await accept();
    await waitFor(() =>
      expect(gateway.control.requests({ operation: 'UpdateConsumer' })).toHaveLength(times),
    );
  }
  await waitFor(() => expect(screen.queryByText(/^Termos/)).toBeNull());
  // The second attempt hides the first one's message, and its own failure shows none.
  expect(screen.queryByText('Agora não')).toBeNull();
});

/** A screen that opens the sheet itself. */
const Terms = (props: Partial<TermsConditionsBottomSheetProps>) =>
  useApp().loyaltyTerms && <TermsConditionsBottomSheet hasTermsToAccept origin="club" {...props} />;

test('the terms can be read without agreeing to them', async () => {
  const { rerender } = await renderWithGateway(<Terms agreementRequired={false} />, { gateway });
  await userEvent.press(await screen.findByTestId('termsReadAndAgree'));
  await waitFor(() => expect(screen.queryByRole('button')).toBeNull());

  // The sheet opens only when `hasTermsToAccept` turns true, so it has to turn false first.
  await rerender(<Terms agreementRequired={false} hasTermsToAccept={false} />);
  await rerender(<Terms agreementRequired={false} />);
  expect(await screen.findByTestId('termsReadAndAgree')).toBeEnabled();
  expect(gateway.control.requests({ operation: 'UpdateConsumer' })).toEqual([]);
});

test('a screen that takes the agreement itself leaves nothing to record', async () => {
  const [action, onClose] = [jest.fn(), jest.fn()];
  await renderWithGateway(<Terms action={action} onClose={onClose} />, { gateway });
  await button();
  await draw(600, 500);
  await accept();
  expect(action).toHaveBeenCalledTimes(1);
  expect(onClose).toHaveBeenCalled();
  expect(gateway.control.requests({ operation: 'UpdateConsumer' })).toEqual([]);
});
