import Supercluster from 'supercluster';
import type { AppStore } from '~/graphql/stores/storesList';
import type { MapArea } from '~/platform/map/types';
import type { Position } from '~/platform/position';

export interface StoreMarker {
  id: string;
  name: string;
  coordinate: Position;
  icon: AppStore['icon'];
}

/** A marker on the map: for one store, or for several that are too close together for markers of their own. */
type Mark = { id: string; place: Position } & (
  | { store: StoreMarker; stores?: undefined }
  | { store?: undefined; stores: StoreMarker[] }
);

/** Points on the screen between two markers. */
const leastDistance = 60;

/** From this zoom on each store has its own marker, even next to another one in the same mall. */
const nearestZoom = 17;

/** Returns a function that finds the markers in and around an area. */
export function storeMarks(stores: readonly StoreMarker[]) {
  const index = new Supercluster<StoreMarker>({
    radius: leastDistance,
    extent: 256,
    maxZoom: nearestZoom - 1,
  }).load(
    stores.map((store) => ({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [store.coordinate.lng, store.coordinate.lat] },
      properties: store,
    })),
  );

  return ({ north, south, east, west, zoom }: MapArea): Mark[] => {
    // the same size again on each side, so that a dragged map has its markers at once
    const [height, width] = [north - south, east - west];
    const box: [number, number, number, number] = [
      west - width,
      south - height,
      east + width,
      north + height,
    ];
    return index.getClusters(box, Math.max(0, Math.floor(zoom))).map(({ geometry, properties }) => {
      const [lng, lat] = geometry.coordinates;
      const place = { lat, lng };
      if (!('cluster_id' in properties)) return { id: properties.id, place, store: properties };
      const leaves = index.getLeaves(properties.cluster_id, Infinity);
      return { id: `cluster-${properties.cluster_id}`, place, stores: leaves.map((leaf) => leaf.properties) };
    });
  };
}
