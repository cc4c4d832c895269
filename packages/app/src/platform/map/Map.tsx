/*
 * Draws the map on phones with react-native-maps. Positions and spans are turned into the
 * library's regions on the way in, and its regions and coordinates are turned back on the way out,
 * so callers don't depend on its types. The region is only given for the opening; later the caller
 * moves the map through the handle in `ref`.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import NativeMap, { Circle, Marker, PROVIDER_GOOGLE, type LatLng, type Region } from 'react-native-maps';
import { buildValues } from '../buildValues';
import type { Position } from '../position';
import type { MapArea, MapMarker, MapProps } from './types';

const toNative = ({ lat, lng }: Position): LatLng => ({ latitude: lat, longitude: lng });
const toPosition = ({ latitude, longitude }: LatLng): Position => ({ lat: latitude, lng: longitude });

/**
 * The middle lies half a delta from each edge. The zoom follows from how wide the whole world
 * would be at this scale: 512 points that show 90 degrees make a world of 2048 points, which is 8
 * times 256, so the zoom is 3. This takes the map to be as wide as the window.
 */
const areaOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): MapArea => ({
  north: latitude + latitudeDelta / 2,
  south: latitude - latitudeDelta / 2,
  east: longitude + longitudeDelta / 2,
  west: longitude - longitudeDelta / 2,
  zoom: Math.log2((Dimensions.get('window').width * 360) / (256 * longitudeDelta)),
});

/** In degrees. The native map can't show more than this from north to south. */
const largestHeight = 100;

/** Without a key for Google's maps, an iPhone shows Apple's. */
const provider = buildValues().GOOGLE_CLOUD_API_KEY ? PROVIDER_GOOGLE : undefined;

export function Map({ ref, label, start, span, circle, markers = [], onMove, onRest, ...props }: MapProps) {
  const { showsCustomer = false, showsScale = false, insets, onPress } = props;
  const map = useRef<NativeMap>(null);
  const [isLoaded, setLoaded] = useState(false);
  // A span of 180 becomes a region 100 degrees high and 180 wide. An undefined width, as from a
  // `moveTo` without a span, falls back to `span`.
  const regionAt = (place: Position, width = span) => ({
    ...toNative(place),
    latitudeDelta: Math.min(width, largestHeight),
    longitudeDelta: width,
  });

  // Without a list of dependencies the handle is renewed on each render, so `moveTo` uses the
  // current `span`.
  useImperativeHandle(ref, () => ({
    moveTo: (place, duration, width) => map.current?.animateToRegion(regionAt(place, width), duration),
  }));

  return (
    <NativeMap
      ref={map}
      provider={provider}
      accessibilityLabel={label}
      style={StyleSheet.absoluteFill}
      initialRegion={regionAt(start)}
      zoomEnabled
      rotateEnabled={false}
      moveOnMarkerPress={false}
      showsUserLocation={showsCustomer}
      followsUserLocation={showsCustomer}
      showsMyLocationButton={false}
      showsScale={showsScale}
      mapPadding={insets && { ...insets, left: 0, right: 0 }}
      onMapLoaded={() => setLoaded(true)}
      onRegionChange={(region) => onMove?.(toPosition(region))}
      onRegionChangeComplete={(region) => onRest?.(areaOf(region))}
      onPress={({ nativeEvent }) => onPress?.(toPosition(nativeEvent.coordinate))}
    >
      {circle && (
        <Circle
          // a circle from before the map has loaded can lose its colour, so a new one is made afterwards
          key={String(isLoaded)}
          center={toNative(circle.center)}
          radius={circle.radius}
          fillColor={circle.color}
          strokeColor={circle.borderColor}
          zIndex={2}
        />
      )}
      {markers.map((marker) => (
        <Pin key={marker.id} {...marker} />
      ))}
    </NativeMap>
  );
}

/** So many milliseconds after its picture has loaded, a pin has surely been drawn. */
const drawingTime = 100;

function Pin({ place, picture, anchor, label, onPress }: MapMarker) {
  // While this is false, the marker keeps copying its view, which a picture that is still loading
  // needs. Only a picture given as a function can end that, because only it receives `onDrawn`; a
  // plain one stays live.
  const [isDrawn, setDrawn] = useState(false);
  const onDrawn = () => void setTimeout(() => setDrawn(true), drawingTime);
  return (
    <Marker
      coordinate={toNative(place)}
      anchor={{ x: 0.5, y: anchor === 'middle' ? 0.5 : 1 }}
      tracksViewChanges={!isDrawn}
      accessibilityLabel={label}
      onPress={(event) => {
        // Keeps the press on a pin from also counting as a press on the map.
        event.stopPropagation();
        onPress?.();
      }}
    >
      {typeof picture === 'function' ? picture(onDrawn) : picture}
    </Marker>
  );
}
