/*
 * Shows the last step's fields: the new password twice, the biometric choice where the device has
 * it, and one row for each set of terms the retailer's configuration calls for. The values live in
 * the form passed in by the caller. A press on a terms row doesn't tick it directly: TermsRow
 * first finds out whether there is a text to read, and if so leaves the ticking to the bottom
 * sheet.
 */
import { useController, type Control, type UseFormReturn } from 'react-hook-form';
import { errorMessage } from '~/client/errorMessage';
import { NewPasswordFields } from '~/components/account/NewPassword/NewPasswordFields';
import { PasswordRules } from '~/components/account/NewPassword/PasswordRules';
import { TermsConditionsBottomSheet } from '~/components/account/TermsConditionsBottomSheet/TermsConditionsBottomSheet';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { Checkbox } from '~/components/kit/Checkbox/Checkbox';
import { Container } from '~/components/kit/Container/Container';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { Text } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { hasClub, hasShop } from '~/contexts/app/appType';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { textsIn } from '~/i18n/textsIn';
import { space } from '~/theme/tokens';
import type { passwordDefaultValues } from './registerPasswordSchema';
import { StepTitle } from './StepTitle';

const texts = textsIn('screen.register.password');

/**
 * Derived from the default values, so the field names here follow the form's without a second
 * list.
 */
type Values = typeof passwordDefaultValues;

interface RegisterPasswordFormProps {
  form: UseFormReturn<Values, unknown, Values>;
  hasBiometric: boolean;
  onNext: () => void;
}

/** Asks for a password, and for agreement to the terms of the club and the shop. */
export function RegisterPasswordForm({ form, hasBiometric, onNext }: RegisterPasswordFormProps) {
  // The fields' onSubmit goes on only while the whole form is valid, agreements included;
  // otherwise it does nothing.
  const { control, formState } = form;
  const { configuration } = useApp();
  return (
    <>
      <StepTitle mb="t3">{texts('title')}</StepTitle>
      <PasswordRules />
      <NewPasswordFields
        form={form}
        first={{ name: 'password', label: 'common.password_forms.password.label', testID: 'passwordInput' }}
        second={{
          name: 'passwordConfirmation',
          label: 'common.password_forms.confirm_password.label',
          testID: 'passwordConfirmationInput',
        }}
        onSubmit={() => formState.isValid && onNext()}
      />
      {hasBiometric && (
        <Checkbox
          control={control}
          name="useBiometric"
          label="common.use_biometric"
          ContainerProps={{ mb: 't5' }}
        />
      )}
      <StepTitle mb="t3">{texts('club_terms')}</StepTitle>
      <Container gap="t4" mb="t5">
        {hasClub(configuration) && <TermsRow control={control} name="agreeToTermsClub" origin="club" />}
        {hasShop(configuration) && (
          <TermsRow control={control} name="agreeToTermsEcommerce" origin="ecommerce" />
        )}
      </Container>
    </>
  );
}

/**
 * The types don't tie name to origin, so the caller has to pair them: agreeToTermsClub with club,
 * agreeToTermsEcommerce with ecommerce.
 */
interface TermsRowProps {
  control: Control<Values, unknown, Values>;
  name: 'agreeToTermsClub' | 'agreeToTermsEcommerce';
  origin: 'club' | 'ecommerce';
}

/**
 * Leads from an origin to its part of the loaded terms: for 'ecommerce' the row reads
 * terms.ecommerceTerms.content.
 */
const parts = { club: 'loyaltyTerms', ecommerce: 'ecommerceTerms' } as const;

/** A check box that is ticked by reading the terms to their end, or at once if the retailer has none. */
function TermsRow({ control, name, origin }: TermsRowProps) {
  // Undefined means that the terms haven't been loaded yet. Another value, null included, counts
  // as known and isn't asked for again.
  const { loyaltyTerms: known, askForTerms } = useApp();
  // Binds to the same field as the Checkbox below, which gives the row the value to toggle and the
  // error to show.
  const { field, fieldState } = useController({ control, name });
  const { showSnackbar } = useSnackBar();
  const { openSheet, open, close } = useOpenSheet<'terms'>();
  const agree = () => field.onChange(true);
  const [onPress, isAsking] = useOneAtATime(async () => {
    // Withdrawing the agreement needs no text, so it happens before terms are asked for.
    if (field.value) return field.onChange(false);
    try {
      const terms = known === undefined ? await askForTerms?.() : known;
      // With a text to read, the field stays false until the sheet calls agree. Missing terms, or
      // an empty content, tick the box at once, since there would be nothing to scroll through.
      if (terms?.[parts[origin]]?.content) open('terms');
      else agree();
    } catch (error) {
      // The box stays unticked after a failure, so another press asks again.
      showSnackbar(errorMessage(error), 'danger');
    }
  });
  // The live region stays mounted without an error, because screen readers announce text that is
  // added to a region they already know.
  return (
    <>
      <Container>
        <Checkbox
          control={control}
          name={name}
          label={texts(`conditions_${origin}_required`)}
          testID={`${origin}-required`}
          onPress={() => void onPress()}
        >
          {isAsking && <Spinner style={beside} />}
        </Checkbox>
        <Container aria-live="polite">
          {fieldState.error && (
            <Text fontSize="sm" color="danger.color" mt="t1">
              {fieldState.error.message}
            </Text>
          )}
        </Container>
      </Container>
      <TermsConditionsBottomSheet
        origin={origin}
        hasTermsToAccept={openSheet === 'terms'}
        action={agree}
        onClose={() => close('terms')}
      />
    </>
  );
}

const beside = { marginLeft: space.t2 };
