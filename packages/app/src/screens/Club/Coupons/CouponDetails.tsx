/*
 * Draws one coupon according to what `useCouponDetails` reports: a notice, a spinner, or the
 * coupon with its buttons. The hook holds the state and the actions, and the views here just call
 * them. `Details` is keyed by the coupon's id from the route, so another id mounts it afresh and
 * no notice or pending question passes from one coupon to the next. `MembersOnly` wraps it all.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { defaultColors } from '~/theme/colors';
import { radius, space } from '~/theme/tokens';
import { CouponBadge } from './components/CouponBadge';
import { Conditions, type LoadedCoupon } from './components/Conditions';
import { MembersOnly } from './components/MembersOnly';
import { ModalScreen } from './components/ModalScreen';
import { Notice } from './components/Notice';
import { LoadingSpinner } from './components/Spinner/LoadingSpinner';
import { Ticket } from './components/Ticket';
import { activateNotices } from './couponNotices';
import { expiryOf, shortMoment, worthOf } from './couponTexts';
import { useCouponDetails } from './useCouponDetails';

const texts = textsIn('screen.coupon_details');

/** A coupon with its conditions, where the customer activates and deactivates it. */
export const CouponDetails = () => (
  <MembersOnly bgStatusBar="white">
    <Details key={useNavigator<'coupon_details'>().params?.id} />
  </MembersOnly>
);

function Details() {
  // `actions` gathers whatever else the hook returns, so a notice gets the same functions that the
  // buttons below use.
  const { coupon, state, ...actions } = useCouponDetails();
  // This comes before the check for a coupon because a notice may have to show without one, as
  // when the coupon couldn't be loaded. `Idle` and `Loading` have no notice and fall through.
  if (state !== 'Idle' && state !== 'Loading')
    return <Notice notice={activateNotices[state]} actions={actions} />;
  // Past this point the coupon is loaded, which `Head` and `Conditions` rely on.
  if (!coupon)
    return (
      <ModalScreen>
        <View style={styles.loading}>
          <LoadingSpinner />
        </View>
      </ModalScreen>
    );
  // `coupon.active` alone picks the buttons: an active coupon shows when it was activated and can
  // be deactivated, another can be activated. The way to the wallet is there in both cases.
  return (
    <ModalScreen
      buttons={
        <>
          {coupon.active ? (
            <View style={styles.row}>
              <View style={styles.since}>
                <Text raw fontSize="xs" color="gray.600" textAlign="center">
                  {translate(texts('activated_at'), { dateTime: shortMoment(coupon.activeAt) })}
                </Text>
              </View>
              <Button flex={1} color="white" bgColor="danger.color" onPress={() => void actions.inactivate()}>
                {texts('inactivate_btn')}
              </Button>
            </View>
          ) : (
            <Button
              color="white"
              bgColor="success.color"
              loading={actions.isAsking}
              needsLook
              onPress={() => void actions.handleActivate()}
            >
              {texts('activate_btn')}
            </Button>
          )}
          <Button variant="cancel" onPress={actions.goBack}>
            {texts('go_to_wallet_btn')}
          </Button>
        </>
      }
    >
      <Head coupon={coupon} />
      <Conditions coupon={coupon} />
    </ModalScreen>
  );
}

/**
 * One flag drives both the ticket's look and the ink, so the two can't disagree about whether the
 * coupon is active.
 */
function Head({ coupon }: { coupon: LoadedCoupon }) {
  const ink = coupon.active ? 'gray.800' : 'client.secondaryLight.color';
  return (
    <Ticket
      look={coupon.active ? 'active' : 'offered'}
      ground="white"
      stub={
        <Text raw fontSize="xs" fontWeight="500" textAlign="center" color={ink}>
          {expiryOf(coupon)}
        </Text>
      }
    >
      <View style={styles.head}>
        <CouponBadge ground="white" />
        <Text raw role="heading" fontSize="3xl" fontWeight="700" textAlign="center" color={ink} mt="t2">
          {coupon.appTitle}
        </Text>
        <Text fontSize="md" textAlign="center" color={ink}>
          {worthOf(coupon)}
        </Text>
      </View>
    </Ticket>
  );
}

/**
 * `since` has `flex: 1` like the button beside it, so the two share the row.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  head: { alignItems: 'center' },
  row: { flexDirection: 'row', gap: space.t2 },
  since: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: space.t2,
    borderRadius: radius.control,
    backgroundColor: defaultColors.gray[100],
  },
});
