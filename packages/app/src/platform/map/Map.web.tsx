/*
 * Shows a plain ground until the Leaflet code has arrived, and then the map with the same props.
 * The loaded component is kept outside of React, so later maps start with it at once.
 */
import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadCode } from '~/utils/loadCode';
import type { MapProps } from './types';

let loaded: ComponentType<MapProps> | undefined;

/** Loads the map's code when the first map is shown. */
export function Map(props: MapProps) {
  // Wrapped in a function, because React would call a bare component to get the first state.
  const [Leaflet, setLeaflet] = useState(() => loaded);

  useEffect(() => {
    if (loaded) return;
    return loadCode(
      () => import('./LeafletMap'),
      ({ LeafletMap }) => setLeaflet(() => (loaded = LeafletMap)),
    );
  }, []);

  return Leaflet ? <Leaflet {...props} /> : <View style={styles.ground} />;
}

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, backgroundColor: '#eef0ec' } });
