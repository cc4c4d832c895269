/*
 * Makes sure of the permission first, then takes the quickest source: a position at most 10
 * seconds old, or else a new, precise one, with a limit of 15 seconds.
 */
import * as Location from 'expo-location';
import { timeLimit } from '~/utils/timeLimit';

export interface Position {
  lat: number;
  lng: number;
}

/** The device's position, or null if the customer doesn't share it. */
export async function currentPosition(): Promise<Position | null> {
  const known = await Location.getForegroundPermissionsAsync();
  // The customer is only asked if the permission isn't there yet.
  const { granted } = known.granted ? known : await Location.requestForegroundPermissionsAsync();
  if (!granted) return null;

  const { coords } =
    (await Location.getLastKnownPositionAsync({ maxAge: 10_000 })) ??
    (await timeLimit(15_000, Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High })));
  return { lat: coords.latitude, lng: coords.longitude };
}
