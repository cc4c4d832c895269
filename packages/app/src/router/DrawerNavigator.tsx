import { createDrawerNavigator, type DrawerContentComponentProps } from '@react-navigation/drawer';
import { DrawerActions, type ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useIsCramped } from '~/hooks/useIsCramped';
import { translate } from '~/i18n/translate';
import { duration } from '~/theme/tokens';
import { DrawerMenu } from './DrawerMenu';
import { StackNavigator } from './StackNavigator';

const Drawer = createDrawerNavigator<ParamListBase, 'MainDrawer'>();

/** Nobody can reach the menu while it is closed, with the keyboard or a screen reader either. */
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
    // A double press mustn't reach the menu on its way out: "log out" has become "log in" by then.
    <View style={{ flex: 1, pointerEvents: isOpen ? 'auto' : 'none' }}>
      <DrawerMenu onClose={() => navigation.dispatch(DrawerActions.closeDrawer())} />
    </View>
  );
}

/** The side menu slides in over everything that the app shows. The tab "more" opens it, and no swipe does. */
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
      // enough for its longest words; the strip that remains closes it
      drawerStyle: useIsCramped() && { width: '92%' },
      overlayAccessibilityLabel: translate('component.button.close'),
    }}
  >
    <Drawer.Screen name="main_stack" component={StackNavigator} />
  </Drawer.Navigator>
);
