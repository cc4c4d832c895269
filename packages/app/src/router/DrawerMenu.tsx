/*
 * Shows the side menu: the logo, a scrolling list of the configured buttons, and a footer to log
 * in or out. The list comes from the router's configuration, the login state from the consumer,
 * and the dot from the count of unread notifications. Each press starts its action and then calls
 * `onClose`; the drawer's owner does the closing and unmounts this menu a little later.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SheetDialog } from '~/components/kit/BottomSheet/SheetDialog';
import { CustomStatusBar } from '~/components/kit/CustomStatusBar/CustomStatusBar';
import { SafeAreaView } from '~/components/kit/SafeAreaView/SafeAreaView';
import { textOf } from '~/components/kit/Text/Text';
import { VersionTag } from '~/components/kit/VersionTag/VersionTag';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useNotifications } from '~/contexts/notifications/NotificationsProvider';
import { targetOf } from '~/navigation/linkTarget';
import { useOpenLink } from '~/navigation/useOpenLink';
import { useNavigator } from '~/navigation/useNavigator';
import { Icons } from '~/resources/icons/Icons';
import { makeStyles } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { DrawerItem } from './DrawerItem';
import { useRouterConfig } from './RouterProvider';

const { navbar: Logo } = Icons;

export function DrawerMenu({ onClose }: { onClose: () => void }) {
  // Buttons for which `targetOf` finds nothing get no row. The dot appears only on the button that
  // links to `notifications`, and only for a count above 0.
  const { listDrawer } = useRouterConfig();
  const { isLoggedIn, handleLogout } = useConsumer();
  const { unreadNotificationsCount } = useNotifications();
  const { navigate } = useNavigator();
  const openLink = useOpenLink();
  const styles = useStyles();

  // The login state at the time of the press decides: log out, or go to the `auth` screen.
  function authControl() {
    // Not awaited, so the menu starts to close while the logout is still running.
    if (isLoggedIn) void handleLogout();
    else navigate('auth', { redirecting: 'true' });
    onClose();
  }

  return (
    <SheetDialog label={textOf('component.menu.more')} onDismiss={onClose} style={{ flex: 1 }}>
      <CustomStatusBar backgroundColor="white" />
      <SafeAreaView edges={['top', 'right', 'bottom']}>
        <View style={styles.header}>
          <Logo width="100%" height="100%" />
        </View>
        <ScrollView>
          {listDrawer.filter(targetOf).map((button) => (
            <DrawerItem
              key={button.id}
              {...button}
              hasDot={button.link === 'notifications' && unreadNotificationsCount > 0}
              testID={`drawer_${button.id}`}
              onPress={() => {
                // Gets the whole button, the same object that passed the `targetOf` filter above.
                openLink(button);
                onClose();
              }}
            />
          ))}
        </ScrollView>
        <View style={styles.footer}>
          <DrawerItem
            title={isLoggedIn ? 'component.menu.logout' : 'component.menu.login'}
            icon="power-off"
            iconType="EXTERNAL"
            testID="DrawerButtonHome"
            needsLook={isLoggedIn}
            onPress={authControl}
          />
          <VersionTag styles={{ flex: 1, px: 't5' }} />
        </View>
      </SafeAreaView>
    </SheetDialog>
  );
}

const useStyles = makeStyles(({ colors }) => {
  // Sets the width of all borders to 0, so that the header can turn on just its lower edge and the
  // footer just its upper one.
  const line = { borderColor: colors.gray[300], borderWidth: 0, borderStyle: 'solid' } as const;
  return {
    header: {
      ...line,
      height: 85,
      padding: space.t4,
      borderBottomWidth: StyleSheet.hairlineWidth,
    },
    footer: { ...line, borderTopWidth: StyleSheet.hairlineWidth, paddingBottom: 15 },
  };
});
