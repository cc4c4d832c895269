import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import NativeMap, { Circle, Marker, PROVIDER_GOOGLE, type LatLng } from 'react-native-maps';
import { buildValues } from '../buildValues';
import type { Position } from '../position';
import type { MapProps } from './types';

const toNative = ({ lat, lng }: Position): LatLng => ({ latitude: lat, longitude: lng });
const toPosition = ({ latitude, longitude }: LatLng): Position => ({ lat: latitude, lng: longitude });

/** An iPhone build has Google's maps only where it has a key for them, and Apple's otherwise. */
const provider = buildValues().GOOGLE_CLOUD_API_KEY ? PROVIDER_GOOGLE : undefined;

export function Map({ ref, label, start, span, circle, markers = [], onMove, onPress }: MapProps) {
  const map = useRef<NativeMap>(null);
  const [isLoaded, setLoaded] = useState(false);
  const regionAt = (place: Position) => ({
    ...toNative(place),
    latitudeDelta: span,
    longitudeDelta: span,
  });

  useImperativeHandle(ref, () => ({
    moveTo: (place, duration) => map.current?.animateToRegion(regionAt(place), duration),
  }));

  return (
    <NativeMap
      ref={map}
      provider={provider}
      accessibilityLabel={label}
      style={StyleSheet.absoluteFill}
      initialRegion={regionAt(start)}
      zoomEnabled
      onMapLoaded={() => setLoaded(true)}
      onRegionChange={(region) => onMove?.(toPosition(region))}
      onPress={({ nativeEvent }) => onPress?.(toPosition(nativeEvent.coordinate))}
    >
      {circle && (
        <Circle
          // one drawn before the map has loaded can lose its fill: it is drawn anew afterwards
          key={String(isLoaded)}
          center={toNative(circle.center)}
          radius={circle.radius}
          fillColor={circle.color}
          strokeColor={circle.borderColor}
          zIndex={2}
        />
      )}
      {markers.map(({ id, place, picture }) => (
        <Marker key={id} coordinate={toNative(place)} anchor={{ x: 0.5, y: 1 }}>
          {picture}
        </Marker>
      ))}
    </NativeMap>
  );
}
