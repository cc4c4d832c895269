/*
 * Runs the address search against the test gateway. The screens that a press can lead to print
 * their route as JSON, so one text match checks both the destination and its params.
 */
import { useRoute } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderScreens } from '~/testing/renderWithGateway';
import { AddressSearch } from './AddressSearch';

const Next = () => <Text>{JSON.stringify(useRoute())}</Text>;
const notFound = 'O termo ou endereço pesquisado não foi encontrado.';

const openSearch = (account: string, params?: object) =>
  renderScreens(
    { address: AddressSearch, select_store: Next, address_form: Next },
    { account, history: [{ name: 'address', params }] },
  );

const search = (text: string) => fireEvent.changeText(screen.getByTestId('search'), text);

test('stores are searched by postal code, and an unknown code has no result', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await openSearch('pomarim', { deliveryType: 'receive_in_store' });
  // The search has a delay of 800 ms, which leaves too little of the 1000 ms that findBy waits by
  // default, hence the longer timeouts.
  await search('13101200');
  expect(
    await screen.findByText('Jardim das Palmeiras, Campinas - SP', {}, { timeout: 3000 }),
  ).toBeOnTheScreen();

  await search('99999999');
  expect(await screen.findByText(notFound, {}, { timeout: 3000 })).toBeOnTheScreen();

  // The known code is typed again because the unknown one has emptied the list. The route then
  // holds 13101-200 with its hyphen, the masked text of the field.
  await search('13101200');
  await fireEvent.press(await screen.findByText('Rua das Acácias', {}, { timeout: 3000 }));
  expect(await screen.findByText(/"type":"postalCode","postalCode":"13101-200"/)).toBeOnTheScreen();
});

test('an address to deliver to is found by words where the retailer has a place search', async () => {
  await openSearch('azulao');
  // The placeholder for words appears once the company is loaded. Text typed before that would be
  // handled as a postal code.
  await screen.findByPlaceholderText('Digite o seu CEP ou endereço');
  await search('Iguaçu 500');
  await fireEvent.press(await screen.findByText('Avenida Iguaçu, 500', {}, { timeout: 3000 }));
  expect(await screen.findByText(/"name":"address_form".*Água Verde/)).toBeOnTheScreen();
});
