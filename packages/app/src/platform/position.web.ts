import type { Position } from './position';

const options = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 };

/** The browser itself asks for permission when the position is read. */
export const currentPosition = () =>
  new Promise<Position | null>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ lat: coords.latitude, lng: coords.longitude }),
      (error) => (error.code === error.PERMISSION_DENIED ? resolve(null) : reject(error)),
      options,
    ),
  );
