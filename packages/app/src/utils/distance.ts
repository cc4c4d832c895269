interface Place {
  lat: number;
  lng: number;
}

const earthRadius = 6_371_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const degrees = (angle: number) => (angle * 180) / Math.PI;

/** The distance between two places in metres. */
export function distanceBetween(from: Place, to: Place): number {
  const halfChord =
    Math.sin(radians(to.lat - from.lat) / 2) ** 2 +
    Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * Math.sin(radians(to.lng - from.lng) / 2) ** 2;
  return 2 * earthRadius * Math.asin(Math.sqrt(halfChord));
}

/** The place in the middle of several others. */
export function middleOf(places: readonly Place[]): Place {
  // The average of angles goes wrong near the 180th meridian. This is the average of points in space, projected back
  // onto the earth.
  let [x, y, z] = [0, 0, 0];
  for (const { lat, lng } of places) {
    x += Math.cos(radians(lat)) * Math.cos(radians(lng));
    y += Math.cos(radians(lat)) * Math.sin(radians(lng));
    z += Math.sin(radians(lat));
  }
  return { lat: degrees(Math.atan2(z, Math.hypot(x, y))), lng: degrees(Math.atan2(y, x)) };
}
