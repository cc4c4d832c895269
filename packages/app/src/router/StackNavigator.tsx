import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useApp } from '~/contexts/app/AppProvider';
import { hideSplashScreen } from '~/platform/splashScreen';
import type { RouteName } from '~/navigation/routeNames';
import { stackOptions, useHeaderTheme } from './headerOptions';
import { listScreen, routerMap } from './routerMap';
import { useRouterConfig } from './RouterProvider';
import { ScreenBoundary } from './ScreenBoundary';
import { StartUp } from './StartUp';
import { TabNavigator } from './TabNavigator';

const Stack = createNativeStackNavigator<ParamListBase, 'MainStack'>();

/**
 * The screens of the main stack, the first one to open in front. If the app is too old or the retailer has closed it,
 * there is only the screen that says so. The gateway may refuse all other requests of an app that is too old.
 */
function openRoutes(initialRoute: RouteName | undefined, isTooOld: boolean) {
  if (isTooOld) return [routerMap.update];
  if (!initialRoute) return [];
  if (initialRoute === 'unavaliable') return [routerMap.unavaliable];
  const first = initialRoute.includes('home') ? 'tab_menu' : initialRoute;
  return [routerMap[first], ...listScreen.filter(({ stack }) => stack.name !== first)];
}

export function StackNavigator() {
  const { updateCheck, hasFailedToStart } = useApp();
  const config = useRouterConfig();
  const initialRoute = hasFailedToStart ? undefined : config.initialRoute;
  const theme = useHeaderTheme();

  useEffect(() => {
    if (initialRoute) hideSplashScreen();
  }, [initialRoute]);

  const isTooOld = updateCheck?.status === 'forced';
  const screens = useMemo(() => {
    const routes = openRoutes(initialRoute, isTooOld);
    return routes.map(({ screen, stack }) => (
      <Stack.Screen
        key={stack.name}
        name={stack.name}
        component={screen ?? TabNavigator}
        options={screen ? stackOptions(stack, theme) : { headerShown: false }}
        navigationKey={routes.length === 1 ? 'alone' : 'open'}
      />
    ));
  }, [initialRoute, isTooOld, theme]);

  if (!screens.length) return <StartUp />;
  return (
    <View role="main" style={styles.main}>
      {/* the stack opens with the first of its screens, also when they all come back after a closure */}
      <Stack.Navigator
        id="MainStack"
        screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      >
        {screens}
      </Stack.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({ main: { flex: 1 } });
