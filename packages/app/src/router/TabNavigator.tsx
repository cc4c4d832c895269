import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState, type ParamListBase } from '@react-navigation/native';
import { useMemo, type ComponentProps, type ReactElement } from 'react';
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

/**
 * A phone's back key leads from the other tabs to the first one, and then out of the app. Where that tab is a home that
 * still lacks its store or unit, the key leaves the app at once: it would open the choice in a circle.
 */
const withoutChoice: ComponentProps<typeof Tabs.Navigator>['UNSTABLE_router'] = ({ getStateForAction }) => ({
  getStateForAction(state, action, options) {
    const next = getStateForAction(state, action, options);
    const opened = next?.routes[next.index ?? 0].name;
    return action.type === 'GO_BACK' && opened && lacksPlace(opened) ? null : next;
  },
});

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
      UNSTABLE_router={withoutChoice}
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
