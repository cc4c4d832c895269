import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState, type ParamListBase } from '@react-navigation/native';
import { useMemo, type ReactElement } from 'react';
import { lacksPlace } from '~/contexts/selection/lacksPlace';
import { tabOptions, useHeaderTheme } from './headerOptions';
import { PlaceHolder } from './PlaceHolder';
import { useRouterConfig } from './RouterProvider';
import { ScreenBoundary } from './ScreenBoundary';
import { TabBar } from './TabBar';
import { tabsOf } from './tabs';

const Tabs = createBottomTabNavigator<ParamListBase, 'MainBottom'>();

/**
 * Unmounts a tab when the customer leaves it for another, so that it starts anew next time. A screen above the tabs
 * doesn't unmount them.
 */
function WhileSelected({ routeKey, children }: { routeKey: string; children: ReactElement }) {
  const isSelected = useNavigationState(({ routes, index }) => routes[index].key === routeKey);
  return isSelected ? children : null;
}

export function TabNavigator() {
  const { initialRoute, listBottom, menuLoading } = useRouterConfig();
  const theme = useHeaderTheme();
  const tabs = useMemo(() => tabsOf(listBottom), [listBottom]);
  const screens = useMemo(
    () =>
      tabs.map(
        ({ name, title, route }) =>
          route && (
            <Tabs.Screen
              key={name}
              name={name}
              component={route.screen}
              options={tabOptions({ ...route.stack, title }, theme)}
            />
          ),
      ),
    [tabs, theme],
  );

  if (!tabs.length) return <PlaceHolder />;
  const first = tabs.find(({ name }) => name === `tab_${initialRoute}`) ?? tabs[0];
  return (
    <Tabs.Navigator
      id="MainBottom"
      initialRouteName={first.name}
      // a phone's back key would open the choice of a store from every tab, and never leave the app
      backBehavior={lacksPlace(first.name) ? 'none' : 'firstRoute'}
      tabBar={(props) => <TabBar {...props} tabs={tabs} isLoading={menuLoading} />}
      screenLayout={({ route, children }) => (
        <WhileSelected routeKey={route.key}>
          <ScreenBoundary>{children}</ScreenBoundary>
        </WhileSelected>
      )}
    >
      {screens}
    </Tabs.Navigator>
  );
}
