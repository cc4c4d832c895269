/*
 * Loads the stores and shows them on a map, or a spinner, a retry or an empty message when there
 * are none to show. The map reports the area in which it comes to rest; that area goes into state,
 * and the markers are worked out from it anew. Pressing a single store opens its details, while
 * pressing a group moves the map closer, which ends in a new area and so in new markers. The
 * opening view follows the customer's position until the customer touches the map.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadFailure } from '~/components/store/PlacePicker/LoadFailure';
import { Screen } from '~/components/frame/Screen/Screen';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { textOf } from '~/components/kit/Text/Text';
import { useStoresListQuery } from '~/graphql/stores/storesList';
import { useLocation } from '~/hooks/useLocation';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { useNavigator } from '~/navigation/useNavigator';
import { Map } from '~/platform/map/Map';
import type { MapArea, MapHandle, MapMarker } from '~/platform/map/types';
import { useHeaderColors } from '~/theme/colorScheme';
import { radius, shadows, space } from '~/theme/tokens';
import { firstView, viewOf, type View as MapView } from './views';
import { ClusterBadge, StoreBadge } from './StoreBadge';
import { storeMarks, type StoreMarker } from './storeMarks';

/** A map with the stores of all the retailer's flags. */
export function Stores() {
  const { data, loading, error, refetch } = useStoresListQuery();
  const { backgroundColor } = useHeaderColors();
  // Stores without coordinates are dropped, since they have no place on the map. The memo keeps
  // the list the same between renders, because the opening view and the marker index below are
  // rebuilt whenever it changes.
  const stores = useMemo(
    () =>
      (data?.appStores ?? []).flatMap(({ id, name, coordinates, icon }): StoreMarker[] =>
        coordinates ? [{ id, name, coordinate: coordinates, icon }] : [],
      ),
    [data],
  );

  function content() {
    // Stores come first, so a map with data stays on screen while a reload runs or after one
    // fails.
    if (stores.length) return <StoresMap stores={stores} />;
    if (loading) return <Spinner size="large" style={styles.fill} />;
    if (error) return <LoadFailure onTryAgain={() => void refetch().catch(() => {})} />;
    return <NegativeScreen iconProps={{ icon: 'store', size: '5xl' }} title="screen.select_store.empty" />;
  }

  return (
    <Screen noScroll noScrollContentPadding="t0" wrapSafeArea={false} bgStatusBar={backgroundColor}>
      {content()}
    </Screen>
  );
}

/** Milliseconds that the map takes to move to another view. */
const moveTime = 500;

/**
 * Needs at least one store, which the check in `content` guarantees.
 */
function StoresMap({ stores }: { stores: StoreMarker[] }) {
  const { navigate } = useNavigator();
  const insets = useSafeAreaInsets();
  const isStill = useReducedMotion();
  const customer = useLocation();
  const map = useRef<MapHandle>(null);
  // A ref, because a touch needs no new render; it is read when the customer's position changes.
  const isTouched = useRef(false);
  // Undefined until the map first comes to rest, and until then there are no markers.
  const [area, setArea] = useState<MapArea>();
  // `firstView` gives null for an empty list alone, hence the `!`.
  const first = useMemo(() => firstView(places(stores), customer)!, [stores, customer]);
  const marksIn = useMemo(() => storeMarks(stores), [stores]);

  const show = ({ start, span }: MapView) => map.current?.moveTo(start, isStill ? 0 : moveTime, span);
  // the customer's position can arrive after the map has opened
  const showFirst = useEffectEvent(() => {
    // Once the customer has touched the map, a late position must not pull it away from what they
    // are looking at.
    if (customer && !isTouched.current) show(first);
  });
  // Depends on the position alone: a new list of stores changes `first` but does not move the map.
  useEffect(() => showFirst(), [customer]);

  const marks = useMemo(() => (area ? marksIn(area) : []), [marksIn, area]);
  const markers = marks.map(({ id, place, store, stores: near }): MapMarker =>
    store
      ? {
          id,
          place,
          label: store.name,
          picture: (onDrawn) => <StoreBadge icon={store.icon} onDrawn={onDrawn} />,
          onPress: () => navigate('store_details', { id: store.id }),
        }
      : {
          id,
          place,
          anchor: 'middle',
          label: textOf('screen.store_city.amount_stores', { amount: near.length }),
          picture: <ClusterBadge count={near.length} />,
          // Two stores 0.01 degrees apart give a span of 0.014; two at the very same point give
          // the minimum of 0.003.
          onPress: () => show(viewOf(places(near))),
        },
  );

  return (
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={() => {
        // The capture phase sees a touch before the map and the markers do. Returning false leaves
        // the touch to them, so this view merely takes note of it; returning true would stop the
        // map from being dragged.
        isTouched.current = true;
        return false;
      }}
    >
      <Map
        ref={map}
        label={textOf('screen.stores.title')}
        start={first.start}
        span={first.span}
        markers={markers}
        showsCustomer={customer !== null}
        showsScale
        insets={insets}
        onRest={setArea}
      />
      {customer && (
        <IconButton
          iconName="location-crosshairs"
          accessibilityLabel="screen.store_city.use_current_location"
          onPress={() => show(first)}
          style={[styles.customer, { bottom: insets.bottom + space.t4 }]}
        />
      )}
    </View>
  );
}

const places = (stores: readonly StoreMarker[]) => stores.map(({ coordinate }) => coordinate);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  customer: {
    ...shadows.floating,
    position: 'absolute',
    right: space.t4,
    borderRadius: radius.full,
    backgroundColor: '#fff',
  },
});
