/*
 * Lays out the card form in a bottom sheet, while `useCardForm` holds the values, checks them and
 * sends the card. Every field is bound to that form by `control` and its `name`, which must match
 * a key of `CardValues`. The keyboard's next key leads through the fields in the order shown:
 * number, name, expiry, security code, installments for a credit card, CPF and birthday. The last
 * field's done key and the button call the same `onSubmit`, which validates before it sends. A
 * debit card differs in the title and in having no installments.
 */
import { useRef } from 'react';
import { useWatch, type Control } from 'react-hook-form';
import { BottomSheet } from '~/components/kit/BottomSheet/BottomSheet';
import { Button } from '~/components/kit/Button/Button';
import { Checkbox } from '~/components/kit/Checkbox/Checkbox';
import { Container } from '~/components/kit/Container/Container';
import { Input } from '~/components/kit/Input/Input';
import { Picker } from '~/components/kit/Picker/Picker';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text, textOf } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { metrics } from '~/platform/metrics';
import { brandOf } from '~/rules/paymentCard';
import { CardBrandIcon } from '../CardBrandIcon';
import type { CardValues } from './cardSchema';
import { useCardForm, type CardFormSheetProps } from './useCardForm';

/**
 * Yields translation keys, not words: `texts('owner_title')` stands for the key under this prefix,
 * and the components translate it. That's also why a key can serve as the prefix for `label`.
 */
const texts = textsIn('screen.checkout.payment_method');
const label = textsIn(texts('credit_form'));
/**
 * Gives a field its spoken name as a key and its test ID as the translated words. Tests find the
 * field by those words, such as `Informe o número do cartão`, so a new wording in the translations
 * changes the test ID too.
 */
const spoken = (name: string) => {
  const key = `accessibility.component.card_form_sheet.${name}`;
  return { accessibilityLabel: key, testID: textOf(key) };
};

/** Android's sheet makes room for the keyboard; on an iPhone the form itself scrolls to the focused field. */
const isMovedByKeyboard = metrics.is_android;

/** The form for a new card. */
export function CardFormSheet(props: CardFormSheetProps) {
  // The save box shows only if `saveCardEnabled` is exactly true, so null and undefined hide it.
  // `useCardForm` applies the same test before it sends the choice; keep the two alike, or a
  // hidden tick could count.
  const { open, type, saveCardEnabled, onClose } = props;
  // Takes all the props, because the hook also closes the sheet and confirms the card; this
  // component itself calls `onClose` only through the sheet.
  const { form, installmentList, isSaving, onSubmit } = useCardForm(props);
  const { control, setFocus } = form;
  // Lets the security code's next key reach the picker. The picker is mounted for a credit card
  // only, so for a debit card this stays null and the key goes straight to the CPF.
  const installments = useRef<{ focus: () => void }>(null);
  const isCredit = type === 'credit_card';
  // Shared by the fields that lead to another one. `submit` reports the key press without blurring
  // the field, so the keyboard stays up while the focus moves. The birthday field leaves this out
  // because it ends the form and needs the done key, but it still sets `bottomSheet` itself.
  const next = { returnKeyType: 'next', submitBehavior: 'submit', bottomSheet: isMovedByKeyboard } as const;
  return (
    <BottomSheet
      open={open}
      onClose={onClose}
      title={texts(`selected_${isCredit ? 'credit' : 'debit'}_title`)}
      snapPoints={['99%']}
      scrollable
    >
      <Input
        {...next}
        {...spoken('card_number_input')}
        control={control}
        name="card_number"
        label={label('card_number')}
        required
        mask="CREDIT_CARD"
        SuffixComponent={() => <TypedBrand control={control} />}
        onSubmitEditing={() => setFocus('name')}
      />
      <Input
        {...next}
        {...spoken('name_input')}
        control={control}
        name="name"
        label={label('name')}
        required
        isUppercase
        removeAccents
        autoCapitalize="characters"
        autoCorrect={false}
        autoComplete="cc-name"
        onSubmitEditing={() => setFocus('expiration_date')}
      />
      <Container flexDirection="row" gap="t4">
        <Input
          {...next}
          {...spoken('expiration_date_input')}
          control={control}
          name="expiration_date"
          label={label('expiration_date')}
          required
          mask="EXPIRATION_DATE"
          ContainerProps={{ flex: 1 }}
          onSubmitEditing={() => setFocus('cvv')}
        />
        <Input
          {...next}
          {...spoken('card_cvv_input')}
          control={control}
          name="cvv"
          label={label('cvv')}
          required
          mask="ONLY_NUMBERS"
          longest={4}
          autoComplete="cc-csc"
          ContainerProps={{ flex: 1 }}
          onSubmitEditing={() => (isCredit ? installments.current?.focus() : setFocus('cpf'))}
        />
      </Container>
      {isCredit && (
        <Picker
          ref={installments}
          control={control}
          name="installments"
          label={label('installments')}
          modalTitle={texts('installments_modal_title')}
          options={installmentList}
          onSubmitEditing={() => setFocus('cpf')}
        />
      )}
      {saveCardEnabled === true && (
        <Checkbox
          control={control}
          name="saveCard"
          label={label('save_card')}
          ContainerProps={{ mb: 't5' }}
        />
      )}
      <Separator mb="t5" />
      <Text role="heading" fontSize="md" fontWeight="600" mb="t4">
        {texts('owner_title')}
      </Text>
      <Input
        {...next}
        {...spoken('cpf_input')}
        control={control}
        name="cpf"
        label={label('cpf')}
        required
        mask="CPF"
        onSubmitEditing={() => setFocus('birthday')}
      />
      <Input
        {...spoken('birthday_input')}
        bottomSheet={isMovedByKeyboard}
        control={control}
        name="birthday"
        label={label('birthday')}
        required
        mask="DATE"
        returnKeyType="done"
        onSubmitEditing={() => void onSubmit()}
      />
      <Button testID={spoken('submit_button').testID} loading={isSaving} onPress={() => void onSubmit()}>
        {texts('advance_button')}
      </Button>
    </BottomSheet>
  );
}

/** Shows the card's brand as soon as the first digits reveal it. */
const TypedBrand = ({ control }: { control: Control<CardValues> }) => (
  <CardBrandIcon brand={brandOf(useWatch({ control, name: 'card_number' }))} />
);
