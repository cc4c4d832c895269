import { ScreenOpenTypes } from '~/client/localState';
import { IAppType } from '~/contexts/app/appType';
import type { RouteName } from '~/navigation/routeNames';

interface Start {
  appType?: IAppType;
  configuration?: { consumerApp?: { startWithRetailerFlagSelector?: boolean | null } | null } | null;
  /** The half that was open last; missing on a first start. */
  screenOpen?: ScreenOpenTypes | null;
}

/** Where the app opens; unknown until the retailer's configuration is there. */
export function initialRouteOf({ appType, configuration, screenOpen }: Start): RouteName | undefined {
  if (!configuration) return undefined;
  if (appType === IAppType.Unavailable) return 'unavaliable';
  if (!screenOpen) return 'how_app_works';
  if (configuration.consumerApp?.startWithRetailerFlagSelector) return 'select_store_new';
  return screenOpen === ScreenOpenTypes.InPlace ? 'club_home' : 'home';
}
