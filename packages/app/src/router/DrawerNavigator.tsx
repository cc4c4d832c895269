import { createDrawerNavigator } from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import { DrawerMenu } from './DrawerMenu';
import { StackNavigator } from './StackNavigator';

const Drawer = createDrawerNavigator<ParamListBase, 'MainDrawer'>();

/** The side menu slides in over everything that the app shows. The tab "more" opens it, and no swipe does. */
export const DrawerNavigator = () => (
  <Drawer.Navigator
    id="MainDrawer"
    drawerContent={(props) => <DrawerMenu {...props} />}
    screenOptions={{
      headerShown: false,
      swipeEnabled: false,
      drawerPosition: 'right',
      drawerType: 'front',
      drawerStatusBarAnimation: 'fade',
    }}
  >
    <Drawer.Screen name="main_stack" component={StackNavigator} />
  </Drawer.Navigator>
);
