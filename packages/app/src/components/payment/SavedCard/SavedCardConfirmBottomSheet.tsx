/*
 * Collects the security code and the installments for a card that is already saved, and hands them
 * to `onConfirm` once they pass `SavedCardConfirmSchema`. The form is emptied whenever the sheet
 * opens or closes. Confirming doesn't close the sheet: its owner does that through `isOpen`, and
 * shows progress through `saving`.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Input } from '~/components/kit/Input/Input';
import { Picker } from '~/components/kit/Picker/Picker';
import { textsIn } from '~/i18n/textsIn';
import { installmentLabels, installmentsOf } from '~/rules/paymentCard';
import { SavedCardConfirmSchema } from '../CardFormSheet/cardSchema';

const texts = textsIn('screen.checkout.payment_method');

interface SavedCardConfirmProps {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Gets the installments as a number, though the form holds the picker's label.
   */
  onConfirm: (values: { cvv: string; installments: number }) => void;
  /** The greatest number of installments. */
  installments: number;
  saving?: boolean;
}

/** Asks for the security code of a saved card, because the code is never stored. */
export function SavedCardConfirmBottomSheet({
  isOpen,
  onClose,
  onConfirm,
  installments,
  saving,
}: SavedCardConfirmProps) {
  // The picker's values are these labels, and the first one is chosen at the start.
  const installmentList = installmentLabels(installments);
  const { control, reset, handleSubmit } = useForm({
    resolver: valibotResolver(SavedCardConfirmSchema),
    mode: 'all',
    defaultValues: { cvv: '', installments: '' },
  });

  // An effect event reads the latest list without making it a dependency. The effect therefore
  // runs on `isOpen` alone, and a rerender while the customer types doesn't erase the code.
  const start = useEffectEvent(() => reset({ cvv: '', installments: installmentList[0] ?? '1' }));
  useEffect(() => {
    // the code of one card must not be sent with the next
    start();
  }, [isOpen]);

  // Runs the callback only for valid values: 3 or 4 digits and a chosen label, which
  // `installmentsOf` turns back into its number.
  const confirm = handleSubmit((values) =>
    onConfirm({ cvv: values.cvv, installments: installmentsOf(values.installments) }),
  );
  return (
    <ContentSheet open={isOpen} onClose={onClose} title={texts('saved_credit_card_title')}>
      <Input
        control={control}
        name="cvv"
        label={texts('credit_form.cvv')}
        required
        mask="ONLY_NUMBERS"
        longest={4}
        autoComplete="cc-csc"
        testID="cardFormCvvInput"
        bottomSheet
        returnKeyType="done"
      />
      <Picker
        control={control}
        name="installments"
        label={texts('credit_form.installments')}
        modalTitle={texts('installments_modal_title')}
        options={installmentList}
      />
      <Button loading={saving} testID="confirmSavedCard" onPress={() => void confirm()}>
        {texts('advance_button')}
      </Button>
    </ContentSheet>
  );
}
