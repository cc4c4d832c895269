/*
 * Drives the address form through rendered screens against a test gateway, and checks what the
 * customer sees, what the Apollo cache holds and which requests were sent. The helpers open the
 * screens and fill in the form; the tests queue delays, errors or held answers with control.next
 * before the step that triggers the request. Select_store and cart are small local components, so
 * that the tests can read the outcome as plain text.
 */
import { StackActions, useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { samplePostalCodes } from '../../../../../gateway/src/data/streets';
import { client } from '~/client/client';
import { ADDRESS_QUERY, DELIVERY_TYPE_QUERY } from '~/client/localState';
import { AddressBottomSheet } from '~/components/address/AddressBottomSheet/AddressBottomSheet';
import type { ConsumerAddress } from '~/graphql/consumer/me';
import { logInAs, openGateway, renderScreens } from '~/testing/renderWithGateway';
import { AddressEditScreen } from './AddressEditScreen';

const { oneStore, severalStores, noStore } = samplePostalCodes.pomarim;

/**
 * Prints the route's postal code, so that finding the text proves both the navigation and its
 * parameter.
 */
const Stores = () => <Text>Lojas para {(useRoute().params as { postalCode?: string }).postalCode}</Text>;

/** A screen with one sheet for the delivery address and one for the invoice's address. */
function Cart() {
  const [open, setOpen] = useState('');
  // Street by sheet name, for example { invoice: 'Avenida Santa Isabel' }. Both sheets write into
  // one record, so the updater keeps the other's entry.
  const [chosen, setChosen] = useState<Record<string, string>>({});
  const sheet = (name: string) => ({
    isOpen: open === name,
    onClose: () => setOpen(''),
    onChange: ({ street }: ConsumerAddress) => setChosen((current) => ({ ...current, [name]: street })),
  });
  return (
    <>
      <Text onPress={() => setOpen('delivery')}>Entrega: {chosen.delivery}</Text>
      <Text onPress={() => setOpen('invoice')}>Nota: {chosen.invoice}</Text>
      <AddressBottomSheet {...sheet('delivery')} saveOnCache />
      <AddressBottomSheet {...sheet('invoice')} />
    </>
  );
}

/**
 * Opens the address form, or the cart if `from` says so. The login comes before the first render,
 * so the screens start with the customer's session.
 */
async function openForm({ customer, from }: { customer?: string; from?: 'cart' } = {}) {
  const gateway = await openGateway();
  if (customer) await logInAs(customer);
  const screens = { address_form: AddressEditScreen, select_store: Stores, cart: Cart };
  await renderScreens(screens, { gateway, history: from && [{ name: from }] });
  return gateway.control;
}

/** Types a text, and waits until the form has checked it. */
async function type(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  await act(async () => {
    await fireEvent.changeText(field, text);
    // Gives the form's pending promises a turn inside act; without it a following step could still
    // see the state before the check.
    await new Promise(setImmediate);
  });
}
const valueOf = (label: string) => screen.getByLabelText(label).props.value;
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));

async function fillIn(postalCode: string) {
  await type('Informe o CEP', postalCode);
  await type('Informe o número', '248');
  // The button is enabled only when the form is valid, so waiting for it also waits for the fields
  // that the postal code lookup fills in.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Salvar o endereço' })).toBeEnabled());
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * Reads the cache and not the screen, because the chosen address is shared by the whole app.
 */
const chosenAddress = () => client.readQuery({ query: ADDRESS_QUERY })?.address;

test('a guest comes from a postal code to the stores that serve the address', async () => {
  await openForm();
  await fillIn(oneStore);
  await press('Salvar o endereço');
  await press('Confirmar endereço');
  expect(await screen.findByText(`Lojas para ${oneStore}`)).toBeOnTheScreen();
  // A guest has no record at the gateway, so parseAddress falls back to an empty id and main:
  // false.
  expect(chosenAddress()).toMatchObject({ id: '', street: 'Rua das Acácias', number: '248', main: false });
  expect(chosenAddress()?.coordinates).not.toBeNull();
});

test('only the answer for the current postal code fills the form', async () => {
  const control = await openForm();
  // The lookup's path has the digits alone: 13101-200 would become /ws/13101200/json/.
  const lookup = `/ws/${oneStore.replace('-', '')}/json/`;
  // Holds the first answer back for 700 ms, so that the answer for the second code overtakes it.
  control.next({ operation: lookup, delay: 700 });
  await type('Informe o CEP', oneStore);
  await waitFor(() => expect(control.requests({ operation: lookup })).toHaveLength(1));
  await fillIn(severalStores);
  // Waits until the late answer has had time to arrive; checking earlier would pass even if it
  // overwrote the street.
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(valueOf('Informe a rua ou avenida')).toBe('Rua Coronel Quirino');

  await type('Informe o CEP', samplePostalCodes.unknown);
  // An unknown code clears the street of the previous one but stays in its own field, and the
  // state can then be entered by hand.
  await waitFor(() => expect(valueOf('Informe a rua ou avenida')).toBe(''));
  expect(valueOf('Informe o CEP')).toBe(samplePostalCodes.unknown);
  expect(await screen.findByLabelText('Informe o estado')).toBeOnTheScreen();
});

test('a failed search for a postal code keeps what was typed, and can be tried again', async () => {
  const control = await openForm();
  await fillIn(oneStore);
  // Queued after the first code has been filled in, so the failure hits the lookup of the second.
  control.next({ operation: '/ws/', status: 503 });
  await type('Informe o CEP', severalStores);
  await press('Tentar novamente');
  await waitFor(() => expect(valueOf('Informe a rua ou avenida')).toBe('Rua Coronel Quirino'));
  expect(valueOf('Informe o número')).toBe('248');
  expect(screen.queryByText('Tentar novamente')).toBeNull();
});

test('while an address is being saved its form is locked, and a customer who goes back stays there', async () => {
  const gateway = await openGateway();
  const { navigation } = await renderScreens(
    { address_form: AddressEditScreen, select_store: Stores, cart: Cart },
    { gateway, history: [{ name: 'cart' }, { name: 'address_form' }] },
  );
  await fillIn(oneStore);
  // Keeps the request for the stores unanswered until release, which leaves the save in progress
  // for as long as the test needs.
  gateway.control.next({ operation: 'GetAllStores', hold: true });
  await press('Salvar o endereço');
  await press('Confirmar endereço');
  await waitFor(() =>
    expect(gateway.control.requests({ operation: 'GetAllStores' }).length).toBeGreaterThan(0),
  );
  expect(screen.getByLabelText('Informe o número').props.editable).toBe(false);

  // Leaves while the save still waits. After the release saveAddress sees that the screen is no
  // longer focused, and neither navigates nor stores the guest's address.
  await act(async () => navigation.current!.goBack());
  gateway.control.release();
  // Leaves time for a navigation that must not happen; without the pause the check would run
  // before it could.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(navigation.current!.getCurrentRoute()?.name).toBe('cart');
  expect(chosenAddress()).toBeNull();
});

test('an address with a store that delivers sets the type to delivery, even after a choice to pick up', async () => {
  const gateway = await openGateway();
  const { navigation } = await renderScreens(
    { address_form: AddressEditScreen, select_store: Stores },
    { gateway },
  );
  const chosen = () => client.readQuery({ query: DELIVERY_TYPE_QUERY })?.deliveryType;
  const save = async (postalCode: string) => {
    await fillIn(postalCode);
    await press('Salvar o endereço');
    await press('Confirmar endereço');
  };
  // No store delivers here, so the sheet opens, and its button for picking up sets PICK_UP.
  await save(noStore);
  await press('Selecione uma loja para retirada');
  expect(chosen()).toBe('PICK_UP');

  await act(async () => navigation.current!.goBack());
  // The form is saved again with a code that is served, which has to replace the earlier PICK_UP.
  await save(oneStore);
  await screen.findByText(`Lojas para ${oneStore}`);
  expect(chosen()).toBe('DELIVERY');
});

test('an address is created once, even if the request for its stores has to be repeated', async () => {
  const control = await openForm({ customer: 'maria@exemplo.com.br' });
  const sent = (operation: string) => control.requests({ operation }).length;
  // The address is created first and the stores are requested afterwards, so this error leaves an
  // address that is already saved.
  control.next({ operation: 'GetAllStores', error: { message: 'Tente mais tarde' } });
  await fillIn(noStore);
  await press('Salvar o endereço');
  await press('Confirmar endereço');
  expect(await screen.findByText('Tente mais tarde')).toBeOnTheScreen();

  // The values are the saved ones, so this press needs no confirmation on the map and goes
  // straight to the stores.
  await press('Salvar o endereço');
  await press('Preencha outro endereço');
  // One creation and one geocoding from the first press; the stores were requested by both.
  expect([sent('CreateAddress'), sent('AppGeocode'), sent('GetAllStores')]).toEqual([1, 1, 2]);

  await fillIn(oneStore);
  await press('Salvar o endereço');
  await press('Confirmar endereço');
  expect(await screen.findByText(`Lojas para ${oneStore}`)).toBeOnTheScreen();
  // Choosing to fill in another address drops the created record. The changed values therefore
  // lead to a second creation and not to an update of the first address.
  expect([sent('CreateAddress'), sent('UpdateConsumerAddress')]).toEqual([2, 0]);
  expect(chosenAddress()).toMatchObject({ street: 'Rua das Acácias', id: expect.stringMatching(/./) });
});

test('an address is created once, even if the answer gets lost and the list of addresses fails', async () => {
  const control = await openForm({ customer: 'maria@exemplo.com.br' });
  const save = async () => {
    await press('Salvar o endereço');
    await press('Confirmar endereço');
  };
  await fillIn(oneStore);
  // The gateway gets the request but its answer is lost, and the list that could tell whether the
  // address exists fails as well. The first save can then only end with an error.
  control.next({ operation: 'CreateAddress', lose: true });
  control.next({ operation: 'Addresses', error: { message: 'Fora do ar' } });
  await save();
  await screen.findByText(/inesperado/);
  // Nothing was remembered as saved, so this press passes the map again and repeats the create
  // step. The single CreateAddress request shows that the address came from the list this time.
  await save();
  expect(await screen.findByText(`Lojas para ${oneStore}`)).toBeOnTheScreen();
  expect(control.requests({ operation: 'CreateAddress' })).toHaveLength(1);
});

// The two sheets differ only in saveOnCache, which decides whether a new address also becomes the
// app's chosen one.
test('a new address for the invoice counts only there, and a new delivery address everywhere', async () => {
  await openForm({ customer: 'maria@exemplo.com.br', from: 'cart' });
  const before = chosenAddress();
  const add = async (postalCode: string) => {
    await press('Adicionar novo endereço');
    await fillIn(postalCode);
    await press('Salvar o endereço');
    await press('Confirmar endereço');
  };

  await press('Nota: ');
  await add(noStore);
  // No store delivers to this code, yet the invoice accepts it: only a delivery address depends on
  // the stores.
  expect(await screen.findByText('Nota: Avenida Santa Isabel')).toBeOnTheScreen();
  expect(screen.getByText(/Entrega/)).toHaveTextContent('Entrega:');
  expect(chosenAddress()).toEqual(before);

  await press('Entrega: ');
  // The address made for the invoice is in the customer's list, so the delivery sheet offers it
  // too.
  expect(await screen.findByText(/Avenida Santa Isabel, 248/)).toBeOnTheScreen();
  await add(severalStores);
  // The invoice follows the new delivery address, although its own sheet wasn't opened again.
  expect(await screen.findByText('Nota: Rua Coronel Quirino')).toBeOnTheScreen();
  expect(chosenAddress()).toMatchObject({ street: 'Rua Coronel Quirino' });
});

test('a new address begins with the one that a guest has typed before their login, until it is saved', async () => {
  const gateway = await openGateway();
  const { navigation } = await renderScreens(
    { cart: Cart, address_form: AddressEditScreen, select_store: Stores },
    { gateway },
  );
  await act(async () => navigation.current!.navigate('address_form'));
  await fillIn(severalStores);
  await press('Salvar o endereço');
  await press('Confirmar endereço');
  await screen.findByText(`Lojas para ${severalStores}`);
  // Back to the cart, so that the form opened after the login is a new one and can't show values
  // it still held.
  await act(async () => navigation.current!.dispatch(StackActions.popToTop()));

  await act(() => logInAs());
  // The login replaces the guest's choice with the customer's main address; what the guest typed
  // is kept separately.
  expect(chosenAddress()).toMatchObject({ main: true });
  await press('Entrega: ');
  await press('Adicionar novo endereço');
  await waitFor(() => expect(valueOf('Informe a rua ou avenida')).toBe('Rua Coronel Quirino'));
  expect(valueOf('Informe o número')).toBe('248');
  // No press on the map follows: the address begins with the position that the guest has already
  // confirmed.
  await press('Salvar o endereço');
  expect(await screen.findByText('Entrega: Rua Coronel Quirino')).toBeOnTheScreen();
  expect(chosenAddress()).toMatchObject({ street: 'Rua Coronel Quirino', id: expect.stringMatching(/./) });

  await press(/Entrega/);
  await press('Adicionar novo endereço');
  await screen.findByLabelText('Informe o CEP');
  // Creating the address has cleared the typed one, so the next form starts empty.
  expect(valueOf('Informe o CEP')).toBe('');
});
