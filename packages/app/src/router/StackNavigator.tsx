import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { useApp } from '../contexts/app/AppProvider';
import { hideSplashScreen } from '../platform/splashScreen';
import type { RouteName } from '../utils/routeNames';
import { useConfig } from './RouterProvider';
import { listScreen, routerMap } from './routerMap';
import { stackOptions, useHeaderTheme } from './headerOptions';
import { StartUp } from './StartUp';
import { TabNavigator } from './TabNavigator';

const Stack = createNativeStackNavigator<ParamListBase, 'MainStack'>();

/** An app that is too old, or that has no half left, holds that one screen and nothing else. */
function openRoutes(initialRoute: RouteName, isTooOld: boolean) {
  if (isTooOld) return [routerMap.update];
  if (initialRoute === 'unavaliable') return [routerMap.unavaliable];
  const first = initialRoute.includes('home') ? 'tab_menu' : initialRoute;
  return [routerMap[first], ...listScreen.filter(({ stack }) => stack.name !== first)];
}

export function StackNavigator() {
  const { initialRoute } = useConfig();
  const { updateCheck, hasFailedToStart } = useApp();
  const theme = useHeaderTheme();

  useEffect(() => {
    if (initialRoute) hideSplashScreen();
  }, [initialRoute]);

  if (!initialRoute || hasFailedToStart) return <StartUp />;
  const routes = openRoutes(initialRoute, updateCheck?.status === 'forced');
  return (
    // the first of the routes is the one that opens, also when the others come back
    <Stack.Navigator id="MainStack">
      {routes.map(({ screen, stack }) => (
        <Stack.Screen
          key={stack.name}
          name={stack.name}
          component={screen ?? TabNavigator}
          options={screen ? stackOptions(stack, theme) : { headerShown: false }}
          navigationKey={routes.length === 1 ? 'alone' : 'open'}
        />
      ))}
    </Stack.Navigator>
  );
}
