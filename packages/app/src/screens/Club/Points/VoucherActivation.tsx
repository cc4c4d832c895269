/*
 * Lets the customer check what a voucher costs, choose the store where it will be valid and
 * confirm the purchase. State and actions come from `useVoucherActivation`, and the parts of the
 * screen receive them as one spread object. The way leads from the store box to the store sheet,
 * back with a selected store, on to the confirm button and, once `isActive` is true, to the
 * success sheet. Leaving goes through `onLeave`, from the cancel button as well as from the
 * success sheet.
 */
import { StyleSheet, View } from 'react-native';
import { Screen } from '~/components/frame/Screen/Screen';
import { StoreBottomSheet } from '~/components/store/StoreBottomSheet/StoreBottomSheet';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { DashedLine } from '~/components/kit/DashedLine/DashedLine';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { Icons } from '~/resources/icons/Icons';
import { useTheme } from '~/theme/ThemeContext';
import { radius, space, type FontSize } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { dateHelper } from '~/utils/dates';
import { formatNumber } from '~/utils/numbers';
import { ValueDisclaimer } from './components/ValueDisclaimer';
import { SingleVoucher } from './components/Voucher';
import { useVoucherActivation } from './useVoucherActivation';

/**
 * Returns keys, as in the tutorial. Where values are filled in, the key goes through `translate`
 * first and the `Text` is marked `raw`, so that the finished sentence isn't looked up as a key
 * again.
 */
const texts = textsIn('screen.voucher_activation');

/** Buys a voucher with points. The voucher is valid in one store, which the customer chooses. */
export function VoucherActivation() {
  const activation = useVoucherActivation();
  const { voucher, total, selectedUnit, isActivating } = activation;
  // One translation entry holds all three labels as a list, so their order matters in each
  // language: the balance, the price, then what is left.
  const [balance, price, rest] = translate('screen.voucher_activation.balance_labels');
  // The remaining points are worked out only from a known balance: 3,156 − 800 gives 2,356, while
  // an undefined total stays undefined rather than becoming NaN. Confirming needs a store, and
  // while the request runs the cancel button is disabled, so the customer can't leave through it
  // without learning the result. `void` merely drops the promise, so `onConfirmActivation` has to
  // deal with its own failures.
  return (
    <>
      <Screen
        bgStatusBar="client.primary.backgroundColor"
        ScrollViewProps={{ contentContainerStyle: styles.content }}
      >
        <View style={styles.offer}>
          <SingleVoucher voucher={voucher} />
          <Text raw style={styles.message}>
            {translate(texts('message'), {
              value: currency(voucher.money),
              points: formatNumber(voucher.points),
            })}
          </Text>
        </View>
        <Card>
          <BalanceLine label={balance} points={total} />
          <BalanceLine label={price} points={voucher.points} />
          <Separator color="gray.700" my="t2" />
          <BalanceLine
            label={rest}
            points={total === undefined ? undefined : total - voucher.points}
            fontSize="lg"
          />
          <Text raw mt="t4">
            {translate(texts('dates.activation'), { date: activation.today })}
          </Text>
          {voucher.expires_at ? (
            <Text raw>
              {translate(texts('dates.expiration'), { date: dateHelper.convert(voucher.expires_at) })}
            </Text>
          ) : null}
          <Text color="gray.600" mt="t5" mb="t2">
            {texts('unit_selection.message')}
          </Text>
          <UnitBox {...activation} />
          <Text color="danger.color" fontWeight="500" my="t4">
            {texts('unit_selection.warning')}
          </Text>
          <Container flexDirection="row" gap="t2">
            <Button
              flex={1}
              variant="cancel"
              testID="cancel_voucher_activation"
              disabled={isActivating}
              needsLook
              onPress={activation.onLeave}
            >
              component.button.cancel
            </Button>
            <Button
              flex={1}
              variant="primary"
              testID="confirm_voucher_activation"
              disabled={!selectedUnit}
              loading={isActivating}
              needsLook
              onPress={() => void activation.onConfirmActivation()}
            >
              component.button.confirm
            </Button>
          </Container>
        </Card>
      </Screen>
      <StoreBottomSheet
        isClub
        isOpen={activation.showUnitSheet}
        onClose={() => activation.onToggleUnitSheetOpen(false)}
        onChange={activation.onChangeSelectedUnit}
      />
      <SuccessSheet {...activation} />
    </>
  );
}

/**
 * Derived from the hook, so a field renamed there shows up as a type error in the store box and
 * the success sheet.
 */
type Activation = ReturnType<typeof useVoucherActivation>;

interface BalanceLineProps {
  label: string;
  /** Undefined while the balance isn't known. */
  points?: number;
  fontSize?: FontSize;
}

/**
 * Compares with undefined instead of testing for a falsy value, because 0 is a real balance and
 * must appear as 0, not as a dash.
 */
function BalanceLine({ label, points, fontSize = 'md' }: BalanceLineProps) {
  return (
    <View style={styles.line}>
      <Text raw fontSize={fontSize} color="gray.700">
        {label}
      </Text>
      <DashedLine style={styles.dashes} />
      <Text raw fontSize={fontSize} color="gray.700" style={styles.points}>
        {points === undefined ? '–' : formatNumber(points)} {translate(texts('points_abbreviated'))}
      </Text>
    </View>
  );
}

/**
 * Serves both states, with or without a store. The visible text is raw, since a store's name is no
 * key, and so the prompt has to be translated here. The spoken label joins name and address, and
 * the fallback keeps a missing address from being read out as “null” or “undefined”.
 */
const UnitBox = ({ selectedUnit, onToggleUnitSheetOpen }: Activation) => (
  <Touchable
    accessibilityLabel={
      selectedUnit ? `${selectedUnit.name}, ${selectedUnit.address ?? ''}` : 'screen.cart.select_store'
    }
    onPress={() => onToggleUnitSheetOpen(true)}
    borderWidth={1}
    borderColor="gray.300"
    style={styles.unit}
  >
    <View style={styles.unitTexts}>
      <Text raw capitalize fontWeight="700" numberOfLines={1}>
        {selectedUnit?.name ?? translate('screen.cart.select_store')}
      </Text>
      {selectedUnit && (
        <Text raw numberOfLines={2}>
          {selectedUnit.address}
        </Text>
      )}
    </View>
    <AwesomeIcon icon="chevron-down" size="md" color="gray.600" />
  </Touchable>
);

const Ticket = Icons.points_ticket;

/**
 * Can't be dismissed: `isClosable` is false and `onClose` does nothing, which leaves the button as
 * the exit, and that one also leaves the screen behind. Otherwise the customer would be back at a
 * confirm button for a voucher already bought. The message comes in two pieces because the store's
 * name stands between them in a style of its own.
 */
function SuccessSheet({ isActive, selectedUnit, onLeave }: Activation) {
  const { primary } = useTheme().colors.client;
  const [before, after] = translate('screen.voucher_activation.success_sheet.message');
  return (
    <ContentSheet open={isActive} isClosable={false} onClose={() => {}} label={texts('success_sheet.title')}>
      <View style={styles.success}>
        <Ticket size={70} color={primary.backgroundColor} aria-hidden />
        <Text role="heading" flex={1} fontSize="xl" fontWeight="700">
          {texts('success_sheet.title')}
        </Text>
      </View>
      <Text raw fontSize="md" textAlign="center">
        {before}
      </Text>
      <Text raw capitalize fontSize="lg" fontWeight="700" textAlign="center">
        {selectedUnit?.name}
      </Text>
      <Text raw fontSize="md" textAlign="center">
        {after}
      </Text>
      <ValueDisclaimer />
      <Button variant="primary" testID="close_success_sheet" onPress={onLeave}>
        {texts('success_sheet.confirm_button')}
      </Button>
    </ContentSheet>
  );
}

/**
 * In `line`, the dashes take the free space between label and number. If the number wraps, the
 * automatic left margin of `points` still keeps it at the right edge. `offer` wraps as well, once
 * less than 120 pixels remain for the message beside the voucher.
 */
const styles = StyleSheet.create({
  content: { padding: space.t4, gap: space.t4 },
  offer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.t4 },
  message: { flex: 1, minWidth: 120 },
  // large numbers go below their label
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.t2 },
  dashes: { flex: 1 },
  points: { marginLeft: 'auto' },
  unit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.t2,
    padding: space.t3,
    borderRadius: radius.control,
  },
  unitTexts: { flex: 1 },
  success: { flexDirection: 'row', alignItems: 'center', gap: space.t4, marginBottom: space.t5 },
});
