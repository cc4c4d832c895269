import { createDrawerNavigator, type DrawerContentComponentProps } from '@react-navigation/drawer';
import { DrawerActions, type ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsCramped } from '~/hooks/useIsCramped';
import { translate } from '~/i18n/translate';
import { duration } from '~/theme/tokens';
import { DrawerMenu } from './DrawerMenu';
import { StackNavigator } from './StackNavigator';

const Drawer = createDrawerNavigator<ParamListBase, 'MainDrawer'>();

/** Mounts the menu only while it is open. Otherwise the keyboard and screen readers could reach the closed menu. */
function WhileOpen({ state, navigation }: DrawerContentComponentProps) {
  const isOpen = state.history.some(({ type }) => type === 'drawer');
  const [isMounted, setMounted] = useState(isOpen);
  if (isOpen && !isMounted) setMounted(true);

  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setMounted(false), duration.slide);
    return () => clearTimeout(timer);
  }, [isOpen]);

  if (!isMounted) return null;
  return (
    // A second press must not reach the closing menu: by then "log out" has become "log in".
    <View style={{ flex: 1, pointerEvents: isOpen ? 'auto' : 'none' }}>
      <DrawerMenu onClose={() => navigation.dispatch(DrawerActions.closeDrawer())} />
    </View>
  );
}

/** The side menu covers the whole app. Only the tab "more" opens it, not a swipe. */
export const DrawerNavigator = () => (
  <Drawer.Navigator
    id="MainDrawer"
    drawerContent={(props) => <WhileOpen {...props} />}
    screenOptions={{
      headerShown: false,
      swipeEnabled: false,
      drawerPosition: 'right',
      drawerType: 'front',
      drawerStatusBarAnimation: 'fade',
      // wide enough for the longest word; a press on the strip beside it closes the menu
      drawerStyle: useIsCramped() && { width: '92%' },
      // the status bar is dark for the white menu, and its clock stands beside that
      overlayStyle: { borderTopWidth: useSafeAreaInsets().top, borderTopColor: '#fff' },
      overlayAccessibilityLabel: translate('component.button.close'),
    }}
  >
    <Drawer.Screen name="main_stack" component={StackNavigator} />
  </Drawer.Navigator>
);
