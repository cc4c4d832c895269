/*
 * Lays out one club offer from top to bottom: picture, description, an optional activation button
 * and the notes that `offerNotes` derives from the item. `OfferDetails` wraps everything in an
 * `OfferProvider`, so `Description` takes the item and its computed facts from the context instead
 * of props. The notes are the exception: they are worked out directly from the `item` prop.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import type { AppSale } from '~/graphql/clubOffers/appSaleFragment';
import { offerNotes } from '~/rules/clubOffer';
import { radius, space } from '~/theme/tokens';
import { ActivateButton } from '../ActivateButton/ActivateButton';
import { ColoredDescriptionBox, DiscountMark, EarlierPrice } from '../Marks';
import { OfferPicture } from '../OfferPicture';
import { OfferProvider, useOffer } from '../OfferProvider';

interface OfferDetailsProps {
  item: AppSale;
  /** An activated offer has a button to activate it. */
  type: 'activated' | 'general';
}

/** A club offer in full, with its small print. */
export const OfferDetails = memo(function OfferDetails({ item, type }: OfferDetailsProps) {
  // `memo` skips a new render while `item` is the same object and `type` is unchanged, so a
  // changed offer has to arrive as a new object. Each note's text is also its key, so the notes of
  // one offer must differ from each other.
  return (
    <OfferProvider item={item}>
      <View style={styles.details}>
        <OfferPicture height={250} />
        <Description />
        {type === 'activated' && <ActivateButton standsIn="details" />}
        <View style={styles.notes}>
          {offerNotes(item).map((note) => (
            <Text key={note} raw fontSize="xs" color="gray.600">
              {note}
            </Text>
          ))}
        </View>
      </View>
    </OfferProvider>
  );
});

/**
 * A component of its own because `useOffer` has to run below the provider that `OfferDetails`
 * renders. A combo shows no name here, and a missing price or measure just leaves out its text.
 * The discount mark depends on `earlierPrice` too, so both appear together or not at all.
 */
function Description() {
  const { item, facts } = useOffer();
  return (
    <View style={styles.description}>
      {item.type !== 'combo' && (
        <Text
          raw
          capitalize
          role="heading"
          numberOfLines={3}
          fontSize="2xl"
          fontWeight="700"
          textAlign="center"
        >
          {item.name.trim()}
        </Text>
      )}
      <View style={styles.price}>
        {facts.price && (
          <Text raw fontSize="4xl" fontWeight="700">
            {facts.price}
          </Text>
        )}
        {facts.measure && (
          <Text raw color="gray.600">
            {facts.measure}
          </Text>
        )}
      </View>
      {facts.earlierPrice && (
        <View style={styles.earlier}>
          <DiscountMark fontSize="md" />
          <EarlierPrice fontSize="lg" />
        </View>
      )}
      <ColoredDescriptionBox fontSize="lg" px="t4" borderRadius={radius.full} />
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: space.t4, backgroundColor: '#fff' },
  description: { alignItems: 'center', gap: space.t1 },
  price: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: space.t2,
  },
  earlier: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.t2 },
  notes: { gap: space.t1 },
});
