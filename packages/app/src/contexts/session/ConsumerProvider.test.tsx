/*
 * Renders a small component on top of the session context and takes a customer from guest to a
 * changed name, pressing texts that call the session's functions and reading the result from the
 * screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { logInAs, renderWithGateway } from '~/testing/renderWithGateway';
import { useApp } from '../app/AppProvider';
import { useConsumer } from './ConsumerProvider';

function Session() {
  const { loyaltyTerms: terms } = useApp();
  const session = useConsumer();
  const acceptShop = () => session.onAcceptEcommerceTerms(terms!.ecommerceTerms!.version!);
  const acceptClub = () => session.onAcceptClubTerms(terms!.loyaltyTerms!.version!);
  return (
    <>
      <Text onPress={() => session.updateConsumer({ name: 'João P.' })}>
        {session.consumerData?.name ?? 'Guest'}
      </Text>
      {session.hasEcommerceTermsToAccept && <Text onPress={acceptShop}>Shop terms</Text>}
      {session.hasClubTermsToAccept && <Text onPress={acceptClub}>Club terms</Text>}
    </>
  );
}

const shown = () => screen.getAllByText(/./).map(({ children }) => children.join(''));

test('a new customer accepts the shop’s terms and then the club’s, and changes their name', async () => {
  await renderWithGateway(<Session />);
  expect(shown()).toEqual(['Guest']);

  await act(() => logInAs('joao@exemplo.com.br'));
  await fireEvent.press(await screen.findByText('Shop terms'));
  // Both buttons depend on the single value of `termsToAccept`, so they never show together. This
  // one has to be awaited, as it appears only once the shop's terms count as accepted.
  await fireEvent.press(await screen.findByText('Club terms'));
  await fireEvent.press(screen.getByText('João Pereira'));
  await screen.findByText('João P.');
  // Comparing the whole list also shows that no terms are left to accept.
  expect(shown()).toEqual(['João P.']);
});
