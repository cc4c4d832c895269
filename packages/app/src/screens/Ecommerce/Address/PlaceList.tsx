/*
 * Lists the places that the address context holds, and hands the pressed one back to it through
 * onAddressPress; it keeps no state of its own.
 */
import { View } from 'react-native';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { Text } from '~/components/kit/Text/Text';
import { useAddress } from './AddressProvider';

/** The few addresses that a search has found. */
export function PlaceList() {
  const { places, onAddressPress } = useAddress();
  if (!places.length) {
    return (
      <Text fontSize="lg" fontWeight="700" mt="t5">
        screen.address.empty
      </Text>
    );
  }
  // The index is part of the key because two places can share a title: "Rua A" twice gives "Rua
  // A-0" and "Rua A-1".
  return (
    <View style={{ marginTop: 12 }}>
      {places.map((place, index) => (
        <ListItem
          key={`${place.title}-${index}`}
          raw
          title={place.title}
          titleProps={{ fontSize: 'md' }}
          subtitle={place.description}
          testID={`place-${index}`}
          onPress={() => onAddressPress(place)}
        />
      ))}
    </View>
  );
}
