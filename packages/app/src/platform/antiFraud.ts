import * as Location from 'expo-location';
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import { device } from './device';
import { readTag } from './readTag';
import { randomUuid } from './uuid';

/**
 * The native module of the anti-fraud service, which only some retailers' builds contain. Every call starts with the
 * build's key.
 */
interface ClearSaleModule extends TurboModule {
  start(key: string): void;
  stop(key: string): void;
  generateSessionId(key: string): Promise<string>;
  collectDeviceInformation(key: string, sessionId: string): Promise<unknown>;
}

const missingModule: ClearSaleModule = {
  start() {},
  stop() {},
  generateSessionId: async () => randomUuid(),
  collectDeviceInformation: async () => {},
};

const service = () => TurboModuleRegistry.get<ClearSaleModule>('ClearSaleModule') ?? missingModule;
const key = () => readTag('CLEAR_SALE_KEY') ?? '';

function tryTo(action: 'start' | 'stop') {
  try {
    service()[action](key());
  } catch (error) {
    console.warn(`error on ${action} Clear Sale`, error);
  }
}

/** Identifies the device that places an order, for the service that checks payments for fraud. */
export interface AntiFraud {
  /** Watches the device while the customer reviews an order (Android only). Returns the function that stops it. */
  watchDevice(): () => void;
  /** Creates a new session id. It includes the phone's position if the customer allows that. */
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
