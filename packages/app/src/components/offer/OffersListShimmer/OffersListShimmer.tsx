import { StyleSheet, View } from 'react-native';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { radius, shadows, space, type SpaceToken } from '~/theme/tokens';

interface OffersListShimmerProps {
  length?: number;
  /** How many cards are in view. Without it, all cards share the width. */
  slidesPerView?: number;
  /** The height of the real cards. */
  height?: number;
  /** For cards with the picture beside the texts. */
  lg?: boolean;
  imageSize?: number;
  /** The space before the first card. */
  pl?: SpaceToken;
}

const texts: Shape = {
  gap: space.t2,
  parts: [
    { width: 110, height: 20, turn: 1 },
    { width: 80, height: 20, turn: 1 },
  ],
};

/** The placeholder for a row of offers. */
export const OffersListShimmer = ({
  length = 3,
  slidesPerView,
  height,
  lg = false,
  imageSize = 100,
  pl = 't0',
}: OffersListShimmerProps) => (
  <View style={styles.row}>
    {Array.from({ length }, (_, place) => (
      <View
        key={place}
        style={[
          styles.card,
          slidesPerView ? { width: `${100 / slidesPerView}%` } : styles.sharing,
          { height, marginLeft: space[place ? 't4' : pl] },
        ]}
      >
        <Shimmer
          shape={{
            flexDirection: lg ? 'row' : 'column',
            gap: space.t2,
            parts: [{ width: imageSize, maxWidth: '100%', height: imageSize }, texts],
          }}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  /** Clips the last card. The padding leaves room for the cards' shadows. */
  row: {
    flexDirection: 'row',
    overflow: 'hidden',
    marginVertical: -space.t1,
    paddingVertical: space.t1,
  },
  card: {
    ...shadows.card,
    padding: space.t2,
    borderRadius: radius.control,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  sharing: { flex: 1 },
});
