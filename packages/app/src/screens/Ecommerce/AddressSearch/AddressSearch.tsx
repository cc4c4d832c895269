/*
 * Renders the state of useAddressSearch, which holds the text, the results and the navigation, so
 * this component has no state of its own. Typing goes to the hook, which clears fetched; once the
 * search has ended, fetched brings up the results and the heading under them. The list of stores
 * is offered from the start, but filling in the address by hand only after a search.
 */
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { RoundedIcon } from '~/components/kit/RoundedIcon/RoundedIcon';
import { Screen } from '~/components/frame/Screen/Screen';
import { SearchInput } from '~/components/kit/SearchInput/SearchInput';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { useNavigator } from '~/navigation/useNavigator';
import { PlaceList } from './PlaceList';
import { useAddressSearch } from './useAddressSearch';

/** Searches for the customer's address, to deliver to it or to find stores near it. */
export function AddressSearch() {
  // The fields named here decide what is shown; the rest stay together in address and are passed
  // on as props.
  const { deliveryType, isPickUp, fetched, searchText, searchLoading, ...address } = useAddressSearch();
  const { back } = useNavigator();
  useGoBack(back, { backButtonColor: 'black' });
  // The title's key depends on the delivery type, for example screen.address.receive_in_store. The
  // separator needs fetched or isPickUp, because otherwise nothing would follow it.
  return (
    <Screen title={`screen.address.${deliveryType}`} backgroundColor="white">
      {isPickUp && (
        <Text fontSize="md" color="gray.600" mb="t4">
          screen.address.subtitle
        </Text>
      )}
      <SearchInput
        placeholder={address.searchPlaceholder}
        accessibilityLabel={address.searchPlaceholder}
        testID="search"
        value={searchText}
        mask={address.searchMask}
        loading={searchLoading}
        onChangeText={address.onChangeSearchText}
      />
      {fetched && <PlaceList places={address.places} onPress={address.onAddressPress} />}
      {(fetched || isPickUp) && <Separator my="t5" />}
      {fetched && (
        <Text fontSize="lg" fontWeight="700" mb="t2">
          screen.address.not_found
        </Text>
      )}
      {fetched && !isPickUp && (
        <ListItem
          PrefixComponent={Pen}
          title="screen.address.fill_address"
          titleProps={{ fontSize: 'md' }}
          testID="fillAddress"
          onPress={address.onNavigateAddressForm}
        />
      )}
      {isPickUp && (
        <ListItem
          PrefixComponent={List}
          title="screen.address.list_stores"
          titleProps={{ fontSize: 'md' }}
          testID="listStores"
          onPress={address.onListStoresPress}
        />
      )}
    </Screen>
  );
}

/**
 * Both icons are declared outside the component so that they stay the same component types between
 * renders; otherwise React would mount them anew each time.
 */
const Pen = () => <RoundedIcon name="pen" containerSize={40} iconSize="md" />;
const List = () => <RoundedIcon name="list" containerSize={40} iconSize="md" />;
