/*
 * Passes on the device's position and turns a missing one into a `LocationPermissionError`.
 */
import { currentPosition } from '~/platform/position';
import { LocationPermissionError } from './errors';

export class LocationService {
  async getCurrentLocation() {
    const position = await currentPosition();
    if (!position) throw new LocationPermissionError();
    return position;
  }
}
