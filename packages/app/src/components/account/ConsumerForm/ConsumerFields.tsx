/*
 * Lays out the inputs of the consumer form, for a person or for a company, and links them through
 * the keyboard's next key. Values, validation and the e-mail check live in the `form` object from
 * `useConsumerForm`; the components here hold no state. `form.isLegal` picks both the texts and
 * the set of fields, while the e-mail input is shared by the two.
 */
import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { Input, type InputProps } from '~/components/kit/Input/Input';
import { RadioButtons } from '~/components/kit/RadioButtons/RadioButtons';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import type { PersonFormValues } from '~/rules/person';
import type { Person } from '~/rules/personSchema';
import type { ConsumerForm } from './useConsumerForm';

interface ConsumerFieldsProps {
  form: ConsumerForm;
  showTitle?: boolean;
  /** The screen's scroll view, which scrolls to its end after the last field. */
  scrollViewRef?: RefObject<ScrollView | null>;
}

/**
 * Each lookup is bound to a key prefix, so `personTexts('cpf')` reads the `cpf` text of the
 * natural person.
 */
const personTexts = textsIn('screen.register.natural_person_validation');
const companyTexts = textsIn('screen.register.legal_person_validation');

/** The fields of a person or of a company, for the screen that owns the form. */
export function ConsumerFields({ form, showTitle = true, scrollViewRef }: ConsumerFieldsProps) {
  // The title and the description are looked up under the same keys for both kinds of customer, so
  // both groups of texts need them.
  const texts = form.isLegal ? companyTexts : personTexts;
  return (
    <>
      {showTitle && (
        <Text role="heading" fontSize="2xl" fontWeight="600">
          {texts('title')}
        </Text>
      )}
      <Text color="gray.600" mb="t3">
        {texts('description')}
      </Text>
      {form.isLegal ? (
        <CompanyFields form={form} />
      ) : (
        <PersonFields form={form} scrollViewRef={scrollViewRef} />
      )}
    </>
  );
}

type FieldProps = InputProps<PersonFormValues, Person>;

/**
 * Props that make the keyboard's return key move on to the field `next`. With `submitBehavior`
 * "submit" the field doesn't blur first, so the keyboard stays up between the two fields. `as
 * const` keeps the strings as the literal types that the input's props ask for.
 */
const nextKeyFocuses = ({ setFocus }: ConsumerForm, next: keyof PersonFormValues) =>
  ({
    returnKeyType: 'next',
    submitBehavior: 'submit',
    // Focus goes by the field's name in the form, so `next` has to be a field that is mounted in
    // the same group.
    onSubmitEditing: () => setFocus(next),
  }) as const;

/** The keyboard needs this time to close. */
const scrollDelay = 64;

/**
 * The return key leads from the name to the birth date and from the e-mail to the phone number.
 * Submitting the phone number scrolls to the end after `scrollDelay`; the ref is read only then,
 * so a missing or unmounted scroll view is simply passed over.
 */
function PersonFields({ form, scrollViewRef }: Omit<ConsumerFieldsProps, 'showTitle'>) {
  const { control, isDataRequired } = form;
  // Where the personal data is optional, these labels come from separate texts: `birth_date`
  // becomes `birth_date_club`. `useConsumerForm` picks the validation schema by the same flag, so
  // the labels, the `required` marks and the schema have to change together.
  const labelOf = (name: 'birth_date' | 'phone_number' | 'gender') =>
    personTexts(`${name}${isDataRequired ? '' : '_club'}`);
  return (
    <>
      <Input control={control} name="cpf" label={personTexts('cpf')} mask="CPF" readOnly testID="cpfInput" />
      <Input
        control={control}
        name="completeName"
        label={personTexts('complete_name')}
        required
        mask="NO_SPECIAL_CHARACTERS"
        autoCapitalize="words"
        autoComplete="name"
        canClear
        testID="completeNameInput"
        {...nextKeyFocuses(form, 'birthDate')}
      />
      <Input
        control={control}
        name="birthDate"
        label={labelOf('birth_date')}
        required={isDataRequired}
        mask="DATE"
        canClear
        returnKeyType="next"
        testID="birthDateInput"
      />
      <RadioButtons
        control={control}
        name="gender"
        title={labelOf('gender')}
        fontSize="xs"
        options={[
          { value: 'F', label: personTexts('gender_female') },
          { value: 'M', label: personTexts('gender_male') },
          { value: 'U', label: personTexts('gender_not_inform') },
        ]}
      />
      <EmailField form={form} testID="emailInput" {...nextKeyFocuses(form, 'phoneNumber')} />
      <Input
        control={control}
        name="phoneNumber"
        label={labelOf('phone_number')}
        required={isDataRequired}
        mask="PHONE"
        canClear
        returnKeyType="done"
        testID="phoneNumberInput"
        onSubmitEditing={() => setTimeout(() => scrollViewRef?.current?.scrollToEnd(), scrollDelay)}
      />
    </>
  );
}

/**
 * The return key runs through the editable fields in the order shown: state registration, company
 * name, e-mail, telephone, cell. A field that is added or moved needs the link before it changed
 * too. The CNPJ is read-only and stays out of the chain.
 */
function CompanyFields({ form }: Pick<ConsumerFieldsProps, 'form'>) {
  const { control } = form;
  return (
    <>
      <Input control={control} name="cnpj" label={companyTexts('cnpj')} mask="CNPJ" readOnly testID="cnpj" />
      <Input
        control={control}
        name="stateRegistration"
        label={companyTexts('state_registration')}
        mask="ONLY_NUMBERS"
        canClear
        {...nextKeyFocuses(form, 'socialReason')}
      />
      <Input
        control={control}
        name="socialReason"
        label={companyTexts('social_reason')}
        required
        mask="NO_SPECIAL_CHARACTERS"
        autoCapitalize="words"
        autoComplete="organization"
        canClear
        {...nextKeyFocuses(form, 'email')}
      />
      <EmailField form={form} {...nextKeyFocuses(form, 'telephone')} />
      <Input
        control={control}
        name="telephone"
        label={companyTexts('telephone')}
        mask="PHONE"
        canClear
        {...nextKeyFocuses(form, 'cell')}
      />
      <Input
        control={control}
        name="cell"
        label={companyTexts('cell')}
        required
        mask="PHONE"
        canClear
        returnKeyType="done"
      />
    </>
  );
}

/**
 * The e-mail input of both groups; its label comes from the person's texts in either case. Each
 * change of the text goes to `form.onEmailChange`, which starts the check whether somebody else
 * logs in with the address, and `loading` shows while that check runs. The caller's props are
 * spread last, so they add the test ID and the link to the next field but would also override
 * anything set here, such as `onChangeText`.
 */
const EmailField = ({ form, ...props }: { form: ConsumerForm } & Partial<FieldProps>) => (
  <Input
    control={form.control}
    name="email"
    label={personTexts('email')}
    required
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    canClear
    readOnly={form.emailIsDisabled}
    loading={form.isCheckingEmail}
    onChangeText={form.onEmailChange}
    {...props}
  />
);
