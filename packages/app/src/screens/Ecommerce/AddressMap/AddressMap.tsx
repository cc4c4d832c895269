import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { isValidLocation } from '~/components/kit/MapView/allowedArea';
import { AreaMap } from '~/components/kit/MapView/AreaMap';
import { Screen } from '~/components/frame/Screen/Screen';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import type { MapHandle } from '~/platform/map/types';
import type { Position } from '~/platform/position';
import { Marker } from '~/resources/illustrations/Marker';
import { Service, useInjection } from '~/services';

/** Milliseconds without a movement after which the marker jumps to the middle of the map. */
const settleTime = 400;
/** Milliseconds that the map takes to slide back to the start. */
const returnTime = 2000;

/**
 * The marker's position: where the customer presses, or the middle of the map once it has stopped moving. If that is
 * too far from the start, marker and map go back there.
 */
function useChosenPoint(start: Position) {
  const [point, setPoint] = useState(start);
  const map = useRef<MapHandle>(null);
  const isStill = useReducedMotion();
  const settleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settleTimer.current), []);

  const choose = (place: Position) => {
    const isAllowed = isValidLocation(start, place);
    setPoint(isAllowed ? place : start);
    if (!isAllowed) map.current?.moveTo(start, isStill ? 0 : returnTime);
  };
  return {
    map,
    point,
    onPress: choose,
    onMove(middle: Position) {
      clearTimeout(settleTimer.current);
      settleTimer.current = setTimeout(() => choose(middle), settleTime);
    },
  };
}

/** The customer chooses a position on the map, then completes its address in the form. */
export function AddressMap() {
  const { navigate, back, params = {} } = useNavigator<'address_map'>();
  const start = { lat: Number(params.latitude ?? 0), lng: Number(params.longitude ?? 0) };
  const { point, ...map } = useChosenPoint(start);
  const places = useInjection(Service.ReverseGeocoding);

  // the route has no header by default, but iPhones have no other way back
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerShown: true, title: ' ' }), [navigation]);
  useGoBack(back, { backButtonColor: 'black' });

  const [confirm, fetching] = useOneAtATime(async () => {
    try {
      const address = await places.getAddress(point.lat, point.lng);
      if (!navigation.isFocused()) return;
      navigate('address_form', {
        firstTime: String(params.firstTime === 'true'),
        address: JSON.stringify(address),
      });
    } catch (error) {
      console.warn(`error ${error}`);
    }
  });

  return (
    <Screen title="screen.address_map.title" noScroll noScrollContentPadding="t0" backgroundColor="white">
      <View style={styles.map}>
        <AreaMap
          ref={map.map}
          start={start}
          markers={[{ id: 'address', place: point, picture: <Marker size={48} /> }]}
          onMove={map.onMove}
          onPress={map.onPress}
        />
        <Button size="lg" testID="confirm" loading={fetching} onPress={confirm} style={styles.confirm}>
          screen.address_map.confirm
        </Button>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  confirm: { position: 'absolute', bottom: 70, width: '80%', alignSelf: 'center' },
});
