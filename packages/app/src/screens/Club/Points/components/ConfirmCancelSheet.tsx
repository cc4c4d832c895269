/*
 * Shows the active voucher in a bottom sheet, with one button to keep it and one to cancel it. It
 * holds no state of its own: the whole result of usePoints comes in as props, whose flag opens the
 * sheet, and both buttons hand control back to that hook. While a cancellation runs, the button
 * that keeps the voucher is disabled and the other one shows that it is loading.
 */
import { View } from 'react-native';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { space } from '~/theme/tokens';
import { dateHelper } from '~/utils/dates';
import type { usePoints } from '../usePoints';
import { SingleVoucher } from './Voucher';

/** Asks for confirmation before the active voucher is cancelled and its points come back. */
export function ConfirmCancelSheet({ activeVoucher, ...points }: ReturnType<typeof usePoints>) {
  // Covers null, when there is no active voucher, as well as undefined, while the query has no
  // data yet. The code below reads fields of the voucher directly and relies on this check.
  if (!activeVoucher) return null;
  // Only turns off the flag in usePoints, so the voucher stays active. The first button and the
  // sheet's own onClose share it.
  const close = () => points.onToggleConfirmCancelSheetOpen(false);
  const texts = textsIn('screen.points_main.confirm_cancel_sheet');
  return (
    <ContentSheet open={points.showConfirmCancelSheet} onClose={close} title={texts('title')}>
      <Text textAlign="center">{texts('message_top')}</Text>
      <View style={middle}>
        <SingleVoucher voucher={activeVoucher} bgColor="white" />
      </View>
      <Text textAlign="center">{texts('message_bottom_start')}</Text>
      <Text raw capitalize fontWeight="700" textAlign="center">
        {activeVoucher.unit?.name}
      </Text>
      <Text raw textAlign="center">
        {translate(texts('message_bottom_end'), { date: dateHelper.convert(activeVoucher.activated_at) })}
      </Text>
      <Text fontSize="xs" color="gray.600" textAlign="center" my="t4">
        {texts('disclaimer')}
      </Text>
      <Container flexDirection="row" gap="t2">
        <Button
          flex={1}
          variant="cancel"
          testID="cancel_voucher_activation"
          disabled={points.isCancelling}
          needsLook
          onPress={close}
        >
          {texts('button_no')}
        </Button>
        <Button
          flex={1}
          variant="primary"
          testID="confirm_voucher_activation"
          loading={points.isCancelling}
          needsLook
          onPress={() => void points.onConfirmCancelVoucher()}
        >
          {texts('button_yes')}
        </Button>
      </Container>
    </ContentSheet>
  );
}

const middle = { alignItems: 'center', marginVertical: space.t5 } as const;
