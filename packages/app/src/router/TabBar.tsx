/*
 * Draws the bottom bar from the app's list of tabs, not from the navigator's routes, so that a tab
 * may also be a mere link. A press on a tab with a route goes through the navigator's tabPress
 * event before anything moves, and one without a route is opened as a link. The last button
 * belongs to no tab: it opens the drawer and carries the dot for unread notifications.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { DrawerActions } from '@react-navigation/native';
import { View } from 'react-native';
import { useNotifications } from '~/contexts/notifications/NotificationsProvider';
import { useOpenLink } from '~/navigation/useOpenLink';
import { makeStyles } from '~/theme/ThemeContext';
import { TabButton } from './TabButton';
import type { Tab } from './tabs';

type TabBarProps = BottomTabBarProps & { tabs: Tab[]; isLoading: boolean };

export function TabBar({ state, navigation, insets, tabs, isLoading }: TabBarProps) {
  const { unreadNotificationsCount } = useNotifications();
  const openLink = useOpenLink();
  const styles = useStyles();

  function open({ name, button, route }: Tab) {
    if (!route) return openLink(button);
    // TabNavigator makes a screen only for a tab with a route, under the tab's own name, so the
    // name is enough to find it here.
    const shown = state.routes.find((entry) => entry.name === name);
    if (!shown) return;
    // A custom tab bar has to emit this event itself. The target limits it to the pressed tab's
    // screen, where a listener can call preventDefault to stop the move.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: shown.key,
      canPreventDefault: true,
    });
    if (!defaultPrevented) navigation.navigate(shown.name);
  }

  // The title stands after the spread button, so the tab's title wins over the button's own. The
  // padding is the larger of two values: an inset of 34 gives 34, and no inset gives 20.
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: Math.max(insets.bottom, 20) }]}>
      {tabs.map((tab) => (
        <TabButton
          key={tab.name}
          {...tab.button}
          title={tab.title}
          isSelected={tab.name === state.routes[state.index].name}
          isLoading={isLoading}
          onPress={() => open(tab)}
        />
      ))}
      <TabButton
        id="more"
        icon="bars"
        iconType="EXTERNAL"
        title="component.menu.more"
        isSelected={false}
        hasDot={unreadNotificationsCount > 0}
        isLoading={isLoading}
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    minHeight: 70,
    paddingHorizontal: 4,
    backgroundColor: colors.white,
    boxShadow: `0 -1px 0 ${colors.gray[200]}`,
    zIndex: 1,
  },
}));
