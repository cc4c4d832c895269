import { device } from './device';

interface Choices<Value> {
  mobile?: Value;
  web?: Value;
  android?: Value;
  iOS?: Value;
}

/** Returns the value for the current platform, or `mobile` if it has none. */
export function platformSwitch<Value>({ mobile, web, android, iOS }: Choices<Value>): Value | undefined {
  return { android, ios: iOS, web }[device.platform] || mobile;
}
