/*
 * Draws one coupon as a ticket, with links and buttons in the wallet and as a plain record in the
 * history. `CouponCard` makes that choice from `specialType`, and both ways end in `CouponTicket`,
 * which puts the badge, title and worth above the perforation and the code, period, buttons and
 * state below it. Nothing is activated or deactivated here: a press on the card or a button opens
 * `coupon_details` with the coupon's `benefitId`, and `inactivation` is added when an active
 * coupon is to be given up.
 */
import type { ResultOf } from 'gql.tada';
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { LinkTexts } from '~/components/kit/Touchable/LinkTexts';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { COUPON_FRAGMENT } from '~/graphql/wallet/couponFragment';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useNavigator } from '~/navigation/useNavigator';
import { restOfRow } from '~/theme/restOfRow';
import { space } from '~/theme/tokens';
import { periodOf, shortMoment, worthOf } from '../couponTexts';
import { CouponBadge } from './CouponBadge';
import { Ticket } from './Ticket';

export type WalletBenefit = ResultOf<typeof COUPON_FRAGMENT>;

export type ECouponsHistoryType = 'consumed' | 'expired';

interface CouponCardProps {
  item: WalletBenefit;
  /** Set in the history, where coupons have no buttons. */
  specialType?: ECouponsHistoryType;
}

const texts = textsIn('screen.coupons_wallet.card');

/** A coupon in the wallet or its history, drawn as a ticket. */
export function CouponCard({ item, specialType }: CouponCardProps) {
  // Called before the early return, because hooks must run in the same order on each render,
  // though a card in the history doesn't navigate.
  const { navigate } = useNavigator();
  // Without the `Touchable`, a coupon in the history can't be opened.
  if (specialType) return <CouponTicket item={item} specialType={specialType} />;
  return (
    <Touchable
      role="link"
      holdsButtons
      accessibilityLabel={null}
      hitSlop={0}
      onPress={() => navigate('coupon_details', { id: item.benefitId })}
    >
      <CouponTicket item={item} />
    </Touchable>
  );
}

function CouponTicket({ item, specialType }: CouponCardProps) {
  const isRecord = Boolean(specialType);
  // In the history, a coupon gets neither the active look nor the check mark, even if its data
  // still says `active`.
  const isActive = item.active && !isRecord;
  // Null leaves out the whole state row.
  const state = stateOf(item, specialType);
  return (
    <Ticket
      look={isActive ? 'active' : 'paper'}
      ground="backgroundDefault"
      stub={
        <>
          <Text raw color="gray.600">
            {translate(texts('details.code'), { code: item.code })}
          </Text>
          <Text raw color="gray.600">
            {periodOf(item)}
          </Text>
          {!isRecord && <Buttons coupon={item} />}
          {state && (
            <View style={styles.state}>
              {isActive && <AwesomeIcon icon="check" size="xs" color="success.color" />}
              <Text raw fontSize="xs" fontWeight="500" color="gray.600">
                {state}
              </Text>
            </View>
          )}
        </>
      }
    >
      <View style={styles.top}>
        <CouponBadge isPale={isRecord} />
        <View style={styles.texts}>
          <LinkTexts>
            <Text raw fontSize="md" fontWeight="600" color={isRecord ? 'gray.600' : 'gray.800'}>
              {item.benefitTitle.toUpperCase()}
            </Text>
            <Text color="gray.600">{worthOf(item)}</Text>
          </LinkTexts>
        </View>
      </View>
    </Ticket>
  );
}

/**
 * Picks the one line at the foot of the ticket. The history type is looked at before the coupon's
 * own `active` flag, and null means that there is nothing to tell, as for a wallet coupon that
 * isn't active.
 */
function stateOf({ active, activeAt, consumedAt }: WalletBenefit, type?: ECouponsHistoryType) {
  const stateText = (name: string, instant?: string) =>
    translate(texts(`state_info.${name}`), { dateTime: shortMoment(instant) });
  if (type === 'expired') return stateText('expired');
  // A consumed coupon without `consumedAt` has no moment to show here, so it is judged by the last
  // line.
  if (type === 'consumed' && consumedAt) return stateText('consumed_at', consumedAt);
  return active && activeAt ? stateText('activated_at', activeAt) : null;
}

function Buttons({ coupon: { benefitId: id, benefitTitle, active } }: { coupon: WalletBenefit }) {
  const { navigate } = useNavigator();
  // One name selects the colours of text, ground and border: an active coupon gives `danger.color`
  // and `danger.backgroundColor`, any other the `success` pair.
  const pair = active ? 'danger' : 'success';
  return (
    <View style={styles.buttons}>
      <Button
        flex={1}
        variant="cancel"
        about={benefitTitle}
        onPress={() => navigate('coupon_details', { id })}
      >
        {texts('see_conditions_btn')}
      </Button>
      <Button
        flex={1}
        about={benefitTitle}
        color={`${pair}.color`}
        bgColor={`${pair}.backgroundColor`}
        borderWidth={1}
        borderColor={`${pair}.color`}
        // activating begins with the conditions, deactivating with a confirmation
        onPress={() => navigate('coupon_details', active ? { id, inactivation: true } : { id })}
      >
        {texts(active ? 'inactivate_btn' : 'activate_btn')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.t3 },
  /** The texts wrap below the badge if large letters leave no room beside it. */
  texts: restOfRow(140),
  buttons: { flexDirection: 'row', gap: space.t2, marginTop: space.t4 },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space['t3/2'],
    marginTop: space.t3,
  },
});
