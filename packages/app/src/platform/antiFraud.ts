import * as Location from 'expo-location';
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { device } from './device';
import { readTag } from './readTag';
import { randomUuid } from './uuid';

/** The service's own module, where a retailer's build links it. Each call begins with the build's key. */
interface ClearSaleModule extends TurboModule {
  start(key: string): void;
  stop(key: string): void;
  generateSessionId(key: string): Promise<string>;
  collectDeviceInformation(key: string, sessionId: string): Promise<unknown>;
}

const unlinked: ClearSaleModule = {
  start() {},
  stop() {},
  generateSessionId: async () => randomUuid(),
  collectDeviceInformation: async () => {},
};

const service = () => TurboModuleRegistry.get<ClearSaleModule>('ClearSaleModule') ?? unlinked;
const key = () => readTag('CLEAR_SALE_KEY') ?? '';

function tryTo(action: 'start' | 'stop') {
  try {
    service()[action](key());
  } catch (error) {
    console.warn(`error on ${action} Clear Sale`, error);
  }
}

/** Names an order's device to the service that judges whether its payment is honest. */
export interface AntiFraud {
  /** While an order is being looked over, on Android; answers how to stop. */
  watchDevice(): () => void;
  /** A new one each time. The phone's position goes with it if the customer allows that. */
  sessionId(): Promise<string>;
}

export const antiFraud: AntiFraud = {
  watchDevice() {
    if (device.platform !== 'android') return () => {};
    tryTo('start');
    return () => tryTo('stop');
  },

  async sessionId() {
    const { granted } = await Location.getForegroundPermissionsAsync();
    if (!granted) await Location.requestForegroundPermissionsAsync();
    const id = await service().generateSessionId(key());
    await service().collectDeviceInformation(key(), id);
    return id;
  },
};
