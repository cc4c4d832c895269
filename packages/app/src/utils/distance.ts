interface Place {
  lat: number;
  lng: number;
}

const earthRadius = 6_371_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres from one place to another along the earth's surface. */
export function distanceBetween(from: Place, to: Place): number {
  const halfChord =
    Math.sin(radians(to.lat - from.lat) / 2) ** 2 +
    Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * Math.sin(radians(to.lng - from.lng) / 2) ** 2;
  return 2 * earthRadius * Math.asin(Math.sqrt(halfChord));
}
