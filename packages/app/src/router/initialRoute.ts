import { ScreenOpenTypes } from '~/client/localState';
import { hasClub, IAppType } from '~/contexts/app/appType';
import type { Configuration } from '~/graphql/config/configuration';
import type { RouteName } from '~/navigation/routeNames';

interface Settings extends Pick<Configuration, 'club'> {
  consumerApp?: { startWithRetailerFlagSelector?: boolean | null } | null;
}

interface Start {
  appType?: IAppType;
  configuration?: Settings | null;
  /** The half that was open last; unset on a first start. */
  screenOpen?: ScreenOpenTypes | null;
}

/** The route that the app opens with. Undefined until the retailer's configuration is loaded. */
export function initialRouteOf({ appType, configuration, screenOpen }: Start): RouteName | undefined {
  if (!configuration) return undefined;
  if (appType === IAppType.Unavailable) return 'unavaliable';
  if (!screenOpen) return 'how_app_works';
  // the selector's flags and units are the club's
  if (configuration.consumerApp?.startWithRetailerFlagSelector && hasClub(configuration))
    return 'select_store_new';
  return screenOpen === ScreenOpenTypes.InPlace ? 'club_home' : 'home';
}
