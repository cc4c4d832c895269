import { DrawerContentScrollView, type DrawerContentComponentProps } from '@react-navigation/drawer';
import { SafeAreaView } from '../components/SafeAreaView/SafeAreaView';
import { useNavigator } from '../hooks/useNavigator';
import { Icons } from '../resources/icons/Icons';
import { makeStyles } from '../theme/ThemeContext';
import { Container } from '../components/Container/Container';
import { DrawerItem } from './DrawerItem';
import { targetOf } from './menus';
import { useConfig } from './RouterProvider';

const { navbar: Logo } = Icons;

export function DrawerMenu(props: DrawerContentComponentProps) {
  const { listDrawer } = useConfig();
  const { navigate } = useNavigator();
  const styles = useStyles();
  return (
    <SafeAreaView>
      <Container style={styles.header}>
        <Logo width="100%" height={75} />
      </Container>
      <DrawerContentScrollView {...props} contentContainerStyle={styles.items}>
        {listDrawer.map((button) => {
          const target = targetOf(button);
          return (
            target && (
              <DrawerItem
                key={button.id}
                {...button}
                testID={`drawer_${button.id}`}
                onPress={() => navigate(target.route, target.params)}
              />
            )
          );
        })}
      </DrawerContentScrollView>
    </SafeAreaView>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  header: {
    paddingVertical: 5,
    borderColor: colors.gray[300],
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
  },
  items: { paddingTop: 0, paddingBottom: 0 },
}));
