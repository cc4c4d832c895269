import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import { cacheHelper } from '~/client/cacheHelper';
import { errorMessage } from '~/client/errorMessage';
import { inTime } from '~/client/inTime';
import { GET_CARD_QUERY, type LocalFields } from '~/client/localState';
import { useSameOpening } from '~/components/kit/BottomSheet/useSameOpening';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useValidateCardMutation } from '~/graphql/checkout/validateCard';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { installmentLabels, installmentsOf } from '~/rules/paymentCard';
import { AppError } from '~/utils/AppError';
import { cardOf, creditValidation, debitValidation, valuesOf, type CardValues } from './cardSchema';

/** A checked card with the chosen installments, as the order needs it. */
export type ConfirmedCard = NonNullable<LocalFields['cardResponse']>;

export interface CardFormSheetProps {
  open: boolean;
  type: 'credit_card' | 'debit_card';
  /** The greatest number of installments that this payment method allows. */
  installments?: number | null;
  saveCardEnabled?: boolean | null;
  onClose: () => void;
  onConfirm: (card: ConfirmedCard) => void;
}

const noCard = {
  card_number: '',
  name: '',
  expiration_date: '',
  cvv: '',
  saveCard: false,
  cpf: '',
  birthday: '',
};

/** The state of the card form. What was typed stays until a card is confirmed, even if the sheet closes meanwhile. */
export function useCardForm(props: CardFormSheetProps) {
  const { open, type, installments, saveCardEnabled, onClose, onConfirm } = props;
  const { favoriteStore } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const [validateCard] = useValidateCardMutation({ fetchPolicy: 'no-cache' });
  const isCredit = type === 'credit_card';
  const installmentList = isCredit ? installmentLabels(installments) : [];
  const emptyForm: CardValues = { ...noCard, installments: installmentList[0] ?? '1' };
  const form = useForm<CardValues>({
    resolver: valibotResolver(isCredit ? creditValidation : debitValidation),
    mode: 'all',
    defaultValues: emptyForm,
  });

  const { isDirty } = form.formState;

  const start = useEffectEvent(() => {
    // a customer who comes back from the summary finds the card filled in
    const earlier = cacheHelper.readQuery(GET_CARD_QUERY)?.cardResponse;
    if (earlier && !isDirty) {
      const chosen = installmentList[earlier.installments - 1];
      form.reset({ ...emptyForm, ...valuesOf(earlier.card), ...(chosen && { installments: chosen }) });
    }
    // another payment method may not offer the installments that were chosen before
    if (!installmentList.includes(form.getValues('installments')))
      form.setValue('installments', emptyForm.installments);
  });
  useEffect(() => {
    if (open) start();
  }, [open]);

  const watchOpening = useSameOpening(open);
  const [send, isSaving, giveUp] = useOneAtATime(async (values: CardValues) => {
    const isSame = watchOpening();
    const card = cardOf(values);
    try {
      // the box may have been ticked for another payment method, and not show for this one
      const saveCard = saveCardEnabled === true && values.saveCard;
      const variables = { storeId: favoriteStore?.id ?? '', saveCard, card };
      const { data } = await inTime((context) => validateCard({ variables, context }));
      const answer = data?.validateCartCard;
      if (answer?.code === 'INVALID') throw new AppError(answer.message ?? '');
    } catch (error) {
      if (isSame()) showSnackbar(errorMessage(error), 'danger');
      return;
    }
    if (!isSame()) return; // the customer has closed the sheet, and may be typing another card
    form.reset(emptyForm);
    onClose();
    onConfirm({ card, type, installments: isCredit ? installmentsOf(values.installments) : 1 });
  });

  const stopWaiting = useEffectEvent(giveUp);
  useEffect(() => () => stopWaiting(), [open]);

  return { form, installmentList, isSaving, onSubmit: form.handleSubmit(send) };
}
