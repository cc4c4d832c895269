/*
 * Draws the two kinds of marker that the stores map puts on itself: a round badge with a picture
 * and a tip for one store, and a round counter for several. The single badge takes its picture
 * from the store, then from the app's configuration, and falls back to a drawn marker if neither
 * has one. The badge reports through its callback when loading of the picture ends, whereas the
 * counter has nothing to load and so needs no callback.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '~/components/kit/Image/Image';
import { Text } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { Marker } from '~/resources/illustrations/Marker';
import { useHeaderColors } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { radius, shadows } from '~/theme/tokens';
import type { StoreMarker } from './storeMarks';

type StoreBadgeProps = {
  icon: StoreMarker['icon'];
  /** Runs when the picture has loaded, after which the badge no longer changes. */
  onDrawn: () => void;
};

/** A store's marker on the map. */
export function StoreBadge({ icon, onDrawn }: StoreBadgeProps) {
  const header = useHeaderColors();
  const ownImage = useApp().configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;
  // `||` rather than `??`, so an empty image string also falls through to the app's own image.
  const uri = icon?.image || ownImage;
  if (!uri) return <Marker size={48} />;
  return (
    <View style={styles.badge}>
      <View style={styles.tip} />
      <View style={[styles.disc, { backgroundColor: icon?.backgroundColor || header.backgroundColor }]}>
        <Image
          source={{ uri }}
          resizeMode="contain"
          fadeDuration={0}
          onLoadEnd={onDrawn}
          style={styles.image}
        />
      </View>
    </View>
  );
}

/** The marker of several stores that are close together. */
export function ClusterBadge({ count }: { count: number }) {
  const { color, backgroundColor } = useTheme().colors.client.secondary;
  return (
    <View style={[styles.cluster, { backgroundColor }]}>
      <Text raw fontWeight="600" color={color}>
        {count}
      </Text>
    </View>
  );
}

/**
 * Includes the border: 54 less 4 on both sides leaves 46 for the picture.
 */
const size = 54;

/**
 * The tip is 12 high but the badge reserves 9 below the disc, so 3 of it lie under the disc's
 * white border of 4. The two then look like one shape without a gap.
 */
const styles = StyleSheet.create({
  badge: { alignItems: 'center', paddingBottom: 9 },
  disc: {
    width: size,
    height: size,
    borderWidth: 4,
    borderColor: '#fff',
    borderRadius: radius.full,
    overflow: 'hidden',
  },
  image: { width: '100%', height: '100%' },
  tip: {
    position: 'absolute',
    bottom: 0,
    borderTopWidth: 12,
    borderTopColor: '#fff',
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  cluster: {
    ...shadows.card,
    minWidth: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: '#fff',
    borderRadius: radius.full,
  },
});
