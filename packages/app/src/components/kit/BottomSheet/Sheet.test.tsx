/*
 * Tests the sheet's life cycle inside real navigation: what it can read, when it hides, and how
 * often it reports that it has closed. The sheets are opened and closed through their `open` prop,
 * as a screen would do it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Activity, useState } from 'react';
import { Text } from 'react-native';
import { useNavigator } from '~/navigation/useNavigator';
import { renderScreens } from '~/testing/renderWithGateway';
import { Button } from '../Button/Button';
import { ContentSheet } from './ContentSheet';

/**
 * Reads the route from within the sheet's content, which is drawn in an overlay and not in the
 * place where it is written.
 */
const Where = () => <Text>Pedido {useNavigator<'order_details'>().params?.id}</Text>;

const Order = () => (
  <ContentSheet open onClose={() => {}} title="Ajuda">
    <Where />
  </ContentSheet>
);

test('a sheet can read the route of its screen, and hides while another screen is in front', async () => {
  const history = [{ name: 'order', params: { id: '17' } }];
  const { navigation } = await renderScreens({ order: Order, home: () => <Text>Home</Text> }, { history });
  expect(screen.getByText('Pedido 17')).toBeOnTheScreen();

  // `open` stays true throughout, so it is the other screen alone that hides the sheet, and going
  // back is enough to show it again.
  await act(async () => navigation.current?.navigate('home'));
  expect(screen.queryByText('Pedido 17')).toBeNull();
  await act(async () => navigation.current?.goBack());
  expect(screen.getByText('Pedido 17')).toBeOnTheScreen();
});

test('a sheet that is opened again while it closes stays open', async () => {
  const Terms = () => {
    const [isOpen, setOpen] = useState(true);
    /** Fails before the sheet has closed, and opens it again. */
    const accept = () => {
      setOpen(false);
      // Soon enough to fall within the closing movement, which is the case under test.
      setTimeout(() => setOpen(true), 32);
    };
    return (
      <ContentSheet open={isOpen} onClose={() => setOpen(false)}>
        <Button onPress={accept}>Li e aceito</Button>
      </ContentSheet>
    );
  };
  await renderScreens({ terms: Terms });
  // Switched on after the screen has rendered but before the press, so that the 32 ms timer is a
  // fake one. Advancing by 100 then passes the reopening.
  jest.useFakeTimers();
  await fireEvent.press(screen.getByText('Li e aceito'));
  await act(async () => void jest.advanceTimersByTime(100));
  jest.useRealTimers();
  expect(screen.getByText('Li e aceito')).toBeOnTheScreen();
});

test('a sheet that has closed says so only once, even if its screen is frozen and comes back', async () => {
  // Only records the call and leaves `isOpen` alone; the button inside the sheet is what sets it
  // to false.
  const onClose = jest.fn();
  const Changes = () => {
    const [isOpen, setOpen] = useState(true);
    const [isFrozen, setFrozen] = useState(false);
    return (
      <>
        <Button onPress={() => setFrozen(!isFrozen)}>Trocar de tela</Button>
        <Activity mode={isFrozen ? 'hidden' : 'visible'}>
          <ContentSheet open={isOpen} onClose={onClose}>
            <Button onPress={() => setOpen(false)}>Continuar</Button>
          </ContentSheet>
        </Activity>
      </>
    );
  };
  await renderScreens({ changes: Changes });
  await fireEvent.press(screen.getByText('Continuar'));
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  // The first press hides the screen and the second shows it again. React removes the effects of a
  // hidden Activity and runs them anew when it returns, so an effect that reports the closing
  // without remembering it would call `onClose` twice.
  for (let press = 0; press < 2; press += 1) await fireEvent.press(screen.getByText('Trocar de tela'));
  expect(onClose).toHaveBeenCalledTimes(1);
});
