/*
 * Chooses what the top of the cashback screen shows: an invitation to log in for a guest, a retry
 * button after a failed request, and otherwise the balance with the next step. The amounts come
 * from the same `CashbackValue` that the screen passes to its offers. An activated discount takes
 * precedence over cashback that is still available, both in the big sum and in `NextStep`.
 * Pressing the button for available cashback leads to the activation screen.
 */
import { StyleSheet, View } from 'react-native';
import { RedirectToLogin } from '~/components/account/LoginGuards/RedirectToLogin';
import { Button } from '~/components/kit/Button/Button';
import { Disclaimer } from '~/components/kit/Disclaimer/Disclaimer';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { Text } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useRouter } from '~/navigation/useRouter';
import { useTheme } from '~/theme/ThemeContext';
import { column } from '~/theme/column';
import { radius, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { dateHelper } from '~/utils/dates';
import { leastPurchase, type UserCashback } from '../balance';
import type { CashbackValue } from '../useCashback';
import { CashbackSum, CoinGround, OnCoin, Question } from './CashbackSum';

const texts = textsIn('screen.cashback_main.header');

/** The customer's balance, and how it becomes a discount. */
export function CashbackHeader(value: CashbackValue) {
  // Guests are dealt with first, because the fields read below concern a member's balance.
  if (!value.isLoggedIn)
    return (
      <View style={styles.invitation}>
        <RedirectToLogin showInCard={false} />
      </View>
    );
  const { cashback, loadingCashback, hasBalanceFailed, refreshBalance } = value;
  // No cashback at all counts as 0 for both amounts, which leads to R$ 0,00 and the notes for an
  // empty balance.
  const activated = cashback?.activated_amount ?? 0;
  const available = cashback?.inactivated_amount ?? 0;
  // Has to come before the sum: without a balance both amounts are 0, and a failure would look
  // like R$ 0,00. A hook added below this return would run in some renders and not in others,
  // which React forbids.
  if (hasBalanceFailed)
    return (
      <CoinGround>
        <OnCoin>
          <Text textAlign="center" color="client.primaryDark.color" mb="t3" maxWidth={200}>
            errors.unexpected
          </Text>
          <Button size="sm" onPress={refreshBalance}>
            error.try_again
          </Button>
        </OnCoin>
      </CoinGround>
    );
  // With 18.75 activated and 5 available, the coin shows 18.75 with a lock. With nothing activated
  // it shows the 5 without one.
  return (
    <CoinGround>
      <OnCoin>
        {loadingCashback ? (
          <Shimmer shape={{ width: 120, height: 30 }} />
        ) : (
          <CashbackSum amount={currency(activated || available)} isLocked={activated > 0} />
        )}
        <LastUpdate updatedAt={cashback?.updated_at} />
      </OnCoin>
      {loadingCashback ? (
        <Shimmer shape={nextStep} />
      ) : (
        <NextStep activated={activated} available={available} />
      )}
    </CoinGround>
  );
}

/** A question of two lines, and its button. */
const nextStep: Shape = {
  marginTop: space.t3,
  gap: space.t4,
  parts: [
    { width: '100%', height: 44 },
    { width: '100%', height: 48, borderRadius: radius.control },
  ],
};

function LastUpdate({ updatedAt }: { updatedAt?: UserCashback['updated_at'] }) {
  const date = dateHelper.formatInstant(updatedAt, 'dd/MM/yyyy - HH:mm');
  // A missing or unreadable date leaves nothing to format, and then the whole line is dropped.
  if (!date) return null;
  return (
    <Text
      fontSize="xs"
      textAlign="center"
      color="client.primaryDark.color"
      mt="t5/2"
      maxWidth={130}
      i18nProps={{ date }}
    >
      screen.points_main.header.last_update
    </Text>
  );
}

interface Amounts {
  /** The discount on the next purchase. */
  activated: number;
  /**
   * Cashback that isn't a discount yet. It can be above 0 while another amount is activated.
   */
  available: number;
}

function NextStep({ activated, available }: Amounts) {
  const observation = useApp().configuration?.cashback?.observation;
  // Checked before `available`, since both can be above 0. The other order would offer a second
  // activation while a discount is still waiting to be used.
  if (activated > 0) return <ActiveDiscount {...{ activated, available, observation }} />;
  if (available > 0) return <UseCashback available={available} />;
  // Here the configured observation replaces the standard messages, whereas `ActiveDiscount`
  // appends it to them.
  return (
    <Disclaimer
      mx="t0"
      messages={
        observation ? [observation] : translate('screen.cashback_main.header.disclaimer_no_balance.messages')
      }
    />
  );
}

function UseCashback({ available }: Pick<Amounts, 'available'>) {
  // The amount travels to the activation screen in the route's query, so it is the one that was on
  // display when the button was pressed.
  const { push } = useRouter();
  return (
    <>
      <Question amount={available}>{texts('question')}</Question>
      <Button
        size="lg"
        testID="use_cashback_button"
        onPress={() => push('/cashback_activation', { query: { value: available } })}
      >
        {texts('button')}
      </Button>
    </>
  );
}

function ActiveDiscount({ activated, available, observation }: Amounts & { observation?: string | null }) {
  const { primaryDark } = useTheme().colors.client;
  // An activated 18.75 is announced with a least purchase of 19.75, the same sum that the
  // activation screen names beforehand.
  const messages = translate('screen.cashback_main.header.disclaimer_activated.messages', {
    value: currency(leastPurchase(activated)),
  });
  // The disabled button carries the same `testID` as the one in `UseCashback`. `NextStep` renders
  // just one of the two, so the id stays unique. Cashback that is still available is announced
  // below as money to come, without a way to activate it yet.
  return (
    <>
      <Button
        disabled
        size="lg"
        mt="t3"
        testID="use_cashback_button"
        color={primaryDark.color}
        // grey would look dirty on the retailer's colour
        style={{ backgroundColor: primaryDark.backgroundColor }}
      >
        {texts('button_disabled')}
      </Button>
      <Disclaimer
        mx="t0"
        my="t4"
        title={texts('disclaimer_activated.title')}
        messages={observation ? [...messages, observation] : messages}
      />
      {available > 0 && (
        <>
          <Text raw fontWeight="700" textAlign="center" color="client.primary.color">
            Cashback a receber: {currency(available)}
          </Text>
          <Text raw fontSize="xs" textAlign="center" color="client.primary.color" mt="t1/2">
            Você receberá esse valor assim que utilizar o desconto ativado.
          </Text>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ invitation: { ...column, padding: space.t4 } });
