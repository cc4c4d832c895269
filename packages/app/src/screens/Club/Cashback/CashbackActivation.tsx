/*
 * Shows the amount to be activated, the smallest purchase that can use it and a warning, above a
 * button to cancel and one to continue. `useCashbackActivation` supplies the amount, the handlers
 * and the progress, while this component only lays them out. An observation from the app's
 * configuration joins the conditions if there is one.
 */
import { StyleSheet, View } from 'react-native';
import { Screen } from '~/components/frame/Screen/Screen';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { Disclaimer } from '~/components/kit/Disclaimer/Disclaimer';
import { Text } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { leastPurchase } from './balance';
import { useCashbackActivation } from './useCashbackActivation';

const texts = textsIn('screen.cashback_activation');

/** Asks for confirmation before the balance becomes a discount. */
export function CashbackActivation() {
  // `isActivating` guards both buttons: Cancel is disabled and Continue shows that it is loading
  // until the activation ends.
  const { value, isActivating, onConfirmActivation, onCancelActivation } = useCashbackActivation();
  const observation = useApp().configuration?.cashback?.observation;
  // An amount of 18.75 gives a least purchase of 19.75, since `leastPurchase` adds 1.
  const condition = translate('screen.cashback_activation.disclaimer_message', {
    value: currency(leastPurchase(value)),
  });
  // `void` drops the promise of `onConfirmActivation`, so nothing here would catch a rejection.
  // Failures have to be dealt with inside the hook.
  return (
    <Screen
      bgStatusBar="client.primary.backgroundColor"
      ScrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <View style={styles.row}>
        <View style={styles.balance}>
          <Text textAlign="center">{texts('balance')}</Text>
          <Text raw fontSize="3xl" fontWeight="700" textAlign="center">
            {currency(value)}
          </Text>
        </View>
        <Text i18nProps={{ value: currency(value) }} style={styles.message}>
          {texts('message')}
        </Text>
      </View>
      <Disclaimer
        bold
        mx="t0"
        my="t0"
        color="gray.600"
        messages={observation ? [condition, observation] : [condition]}
      />
      <Card>
        <Text fontWeight="700" textAlign="center" color="danger.color" mb="t4">
          {texts('warning')}
        </Text>
        <View style={styles.buttons}>
          <Button
            flex={1}
            variant="cancel"
            testID="voucher_activation_cancel"
            disabled={isActivating}
            needsLook="around"
            onPress={onCancelActivation}
          >
            component.button.cancel
          </Button>
          <Button
            flex={1}
            variant="primary"
            testID="voucher_activation_confirm"
            loading={isActivating}
            needsLook
            onPress={() => void onConfirmActivation()}
          >
            component.button.continue
          </Button>
        </View>
      </Card>
    </Screen>
  );
}

/**
 * The balance and the message each start from a width of 140 and grow to fill the row. If both
 * don't fit side by side, the message wraps below the balance.
 */
const styles = StyleSheet.create({
  content: { padding: space.t4, gap: space.t4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.t4 },
  balance: { flexGrow: 1, flexBasis: 140 },
  message: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  buttons: { flexDirection: 'row', gap: space.t2 },
});
