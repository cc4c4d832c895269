import { ScreenOpenTypes } from '~/client/localState';
import { IAppType } from '~/contexts/app/appType';
import type { RouteName } from '~/navigation/routeNames';

interface Start {
  appType?: IAppType;
  configuration?: { consumerApp?: { startWithRetailerFlagSelector?: boolean | null } | null } | null;
  /** The half that was open last; unset on a first start. */
  screenOpen?: ScreenOpenTypes | null;
}

/** The route that the app opens with. Undefined until the retailer's configuration is loaded. */
export function initialRouteOf({ appType, configuration, screenOpen }: Start): RouteName | undefined {
  if (!configuration) return undefined;
  if (appType === IAppType.Unavailable) return 'unavaliable';
  if (!screenOpen) return 'how_app_works';
  if (configuration.consumerApp?.startWithRetailerFlagSelector) return 'select_store_new';
  return screenOpen === ScreenOpenTypes.InPlace ? 'club_home' : 'home';
}
