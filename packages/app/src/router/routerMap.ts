import { CoreScreens } from '~/screens/Core/CoreScreens';
import type { RouteName } from '~/navigation/routeNames';
import { clubRoutes } from './clubRoutes';
import { coreRoutes } from './coreRoutes';
import { ecommerceRoutes } from './ecommerceRoutes';
import { routesOf, type Route } from './routes';

/** All screens of the app by route name. */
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

/** The routes of the main stack. "update" isn't among them: it replaces the whole stack when the app is too old. */
export const listScreen = Object.values(routerMap).filter(
  ({ stack }) => stack.name !== 'main_stack' && stack.name !== 'update',
);
