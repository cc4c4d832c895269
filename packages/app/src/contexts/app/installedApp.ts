import { OS } from '~/graphql/enums';
import { device } from '~/platform/device';
import { readTag } from '~/platform/readTag';

/** Only phones update the app through an app store. */
export const hasAppStore = device.platform !== 'web';

/** The versions by which the server decides whether this app is too old. */
export function installedApp() {
  const isIos = device.platform === 'ios';
  return {
    os: isIos ? OS.ios : OS.android,
    os_version: device.platformVersion,
    app_version: readTag(isIos ? 'APP_VERSION_CODE_IOS' : 'APP_BUILD_CODE_ANDROID') ?? '',
  };
}
