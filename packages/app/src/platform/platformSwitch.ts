import { device } from './device';

interface Choices<Value> {
  mobile?: Value;
  web?: Value;
  android?: Value;
  iOS?: Value;
}

/** The value for the platform that the app runs on; `mobile` is for those that have none of their own. */
export function platformSwitch<Value>({ mobile, web, android, iOS }: Choices<Value>): Value | undefined {
  return { android, ios: iOS, web }[device.platform] || mobile;
}
