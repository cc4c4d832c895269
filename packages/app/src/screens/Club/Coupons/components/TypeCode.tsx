/*
 * Invites the customer to add a coupon by its code, with an `offered` ticket that holds two texts
 * and a button to `coupons_register`. It passes no stub, so the notches sit in the middle of its
 * sides. The white `ground` given to `Ticket` repeats the background of the view around it, and
 * the two must change together.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { useNavigator } from '~/navigation/useNavigator';
import { defaultColors } from '~/theme/colors';
import { restOfRow } from '~/theme/restOfRow';
import { space } from '~/theme/tokens';
import { Ticket } from './Ticket';

const texts = textsIn('screen.coupons_wallet.header.cta_area');

/** Leads to the screen where customers enter the code of a coupon. */
export function TypeCode() {
  const { navigate } = useNavigator();
  return (
    <View style={styles.ground}>
      <Ticket look="offered" ground="white" style={styles.ticket}>
        <View style={styles.texts}>
          <Text fontSize="md" fontWeight="600" color="client.secondaryLight.color">
            {texts('title')}
          </Text>
          <Text color="client.secondaryLight.color">{texts('subtitle')}</Text>
        </View>
        <Button onPress={() => navigate('coupons_register')}>{texts('button')}</Button>
      </Ticket>
    </View>
  );
}

/**
 * Created once, outside the component, so the border takes its grey from `defaultColors` and not
 * from the current theme.
 */
const styles = StyleSheet.create({
  ground: {
    paddingTop: space.t2,
    paddingBottom: space.t4,
    paddingHorizontal: space.t4,
    borderBottomWidth: 2,
    borderBottomColor: defaultColors.gray[200],
    backgroundColor: '#fff',
  },
  ticket: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.t3,
    paddingVertical: space['t7/2'],
    paddingHorizontal: space.t5,
  },
  texts: restOfRow(140),
});
