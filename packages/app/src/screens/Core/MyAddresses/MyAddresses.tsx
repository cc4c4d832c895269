/*
 * Lets logged-in customers manage their addresses, and shows others the logged-out screen. One
 * hook supplies both the list and the sheet: a press on a row makes that address the main one, and
 * a row's menu button opens the sheet for it. The list or a retry button fills the screen, with
 * the sheet mounted beside either.
 */
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { useRedirectToLogin } from '~/components/account/LoginGuards/useRedirectToLogin';
import { AddressList } from '~/components/address/AddressList/AddressList';
import { Screen } from '~/components/frame/Screen/Screen';
import { Container } from '~/components/kit/Container/Container';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { column } from '~/theme/column';
import { AddressConfirmSheet } from './AddressConfirmSheet';
import { useMyAddresses } from './useMyAddresses';

const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

/** The customer's addresses, where they choose the main one and add, edit and delete others. */
export function MyAddresses() {
  const { isLoggedIn } = useConsumer();
  // Called before the branch below, because hooks must run at every render, logged in or not.
  useRedirectToLogin();
  // unmounted at the logout, so that the next customer sees nothing of the last one's
  return isLoggedIn ? <OwnAddresses /> : <NotLoggedInScreen {...statusBar} />;
}

function OwnAddresses() {
  // `hasFailed` is set only while no addresses are known, so a failed reload doesn't replace a
  // list that is already shown. `mainAddress` may be an address that was just pressed and isn't
  // saved yet, so its row is marked at once.
  const { hasFailed, onTryAgain, mainAddress, ...addresses } = useMyAddresses();
  return (
    <Screen {...statusBar} noScroll noScrollContentPadding="t0" backgroundColor="white">
      {hasFailed ? (
        <TryAgain onPress={onTryAgain} />
      ) : (
        <Container {...column} flex={1} px="t5" pt="t4">
          <AddressList
            type="list"
            data={addresses.data}
            isFetched={addresses.isFetched}
            showAddNew={addresses.showAddNew}
            onAddNew={addresses.onAddNew}
            currentAddressId={mainAddress?.id}
            onPress={addresses.onChangeMainAddress}
            onPressMoreButton={addresses.onOpenConfirmSheet}
          />
        </Container>
      )}
      <AddressConfirmSheet {...addresses} />
    </Screen>
  );
}
