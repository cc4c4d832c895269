import { CoreScreens } from '~/screens/Core/CoreScreens';
import type { RouteName } from '~/navigation/routeNames';
import { clubRoutes } from './clubRoutes';
import { coreRoutes } from './coreRoutes';
import { ecommerceRoutes } from './ecommerceRoutes';
import { routesOf, type Route } from './routes';

/** Every screen of the app under the name that opens it. */
export const routerMap: Record<RouteName, Route> = {
  ...clubRoutes,
  ...coreRoutes,
  ...ecommerceRoutes,
  ...routesOf({
    more: [CoreScreens.Config, { title: 'screen.more.title' }],
    tab_menu: [undefined, {}],
    main_stack: [undefined, {}],
  }),
};

/** What the main stack holds; "update" takes the place of all of it when the app is too old. */
export const listScreen = Object.values(routerMap).filter(
  ({ stack }) => stack.name !== 'main_stack' && stack.name !== 'update',
);
