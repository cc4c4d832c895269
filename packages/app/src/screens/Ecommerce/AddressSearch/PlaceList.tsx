/*
 * Shows each suggestion as a pressable row and hands the whole suggestion back to the caller.
 */
import { View } from 'react-native';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { Text } from '~/components/kit/Text/Text';
import type { PlaceSuggestion } from '~/services';

type PlaceListProps = { places: PlaceSuggestion[]; onPress: (place: PlaceSuggestion) => void };

/** The addresses that a search has found. */
export function PlaceList({ places, onPress }: PlaceListProps) {
  // AddressSearch renders the list once a search has ended, so an empty one means that nothing was
  // found.
  if (!places.length) {
    return (
      <Text fontSize="lg" fontWeight="700" mt="t5">
        screen.address.empty
      </Text>
    );
  }
  // Two places can share a title, so the index is part of the key to keep it unique.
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
          onPress={() => onPress(place)}
        />
      ))}
    </View>
  );
}
