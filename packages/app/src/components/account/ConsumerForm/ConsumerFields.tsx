import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { Input, type InputProps } from '~/components/kit/Input/Input';
import { RadioButtons } from '~/components/kit/RadioButtons/RadioButtons';
import { Text } from '~/components/kit/Text/Text';
import type { PersonFormValues } from '~/rules/person';
import type { Person } from '~/rules/personSchema';
import type { ConsumerForm } from './useConsumerForm';

interface ConsumerFieldsProps {
  form: ConsumerForm;
  showTitle?: boolean;
  /** That of the screen: after the last field it shows what stands below. */
  scrollViewRef?: RefObject<ScrollView | null>;
}

const ofPerson = 'screen.register.natural_person_validation';
const ofCompany = 'screen.register.legal_person_validation';

/** The fields of a person or of a company, for the screen that owns the form. */
export function ConsumerFields({ form, showTitle = true, scrollViewRef }: ConsumerFieldsProps) {
  const texts = form.isLegal ? ofCompany : ofPerson;
  return (
    <>
      {showTitle && (
        <Text role="heading" fontSize="2xl" fontWeight="600">
          {`${texts}.title`}
        </Text>
      )}
      <Text color="gray.600" mb="t3">
        {`${texts}.description`}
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

const goesTo = ({ setFocus }: ConsumerForm, next: keyof PersonFormValues) =>
  ({
    returnKeyType: 'next',
    submitBehavior: 'submit',
    onSubmitEditing: () => setFocus(next),
  }) as const;

/** Gives the keyboard time to go. */
const scrollDelay = 64;

function PersonFields({ form, scrollViewRef }: Omit<ConsumerFieldsProps, 'showTitle'>) {
  const { control, isDataRequired } = form;
  const labelOf = (name: string) => `${ofPerson}.${name}${isDataRequired ? '' : '_club'}`;
  return (
    <>
      <Input control={control} name="cpf" label={`${ofPerson}.cpf`} mask="CPF" readOnly testID="cpfInput" />
      <Input
        control={control}
        name="completeName"
        label={`${ofPerson}.complete_name`}
        required
        mask="NO_SPECIAL_CHARACTERS"
        autoCapitalize="words"
        autoComplete="name"
        canClear
        testID="completeNameInput"
        {...goesTo(form, 'birthDate')}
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
          { value: 'F', label: `${ofPerson}.gender_female` },
          { value: 'M', label: `${ofPerson}.gender_male` },
          { value: 'U', label: `${ofPerson}.gender_not_inform` },
        ]}
      />
      <EmailField form={form} testID="emailInput" {...goesTo(form, 'phoneNumber')} />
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

function CompanyFields({ form }: Pick<ConsumerFieldsProps, 'form'>) {
  const { control } = form;
  return (
    <>
      <Input control={control} name="cnpj" label={`${ofCompany}.cnpj`} mask="CNPJ" readOnly testID="cnpj" />
      <Input
        control={control}
        name="stateRegistration"
        label={`${ofCompany}.state_registration`}
        mask="ONLY_NUMBERS"
        canClear
        {...goesTo(form, 'socialReason')}
      />
      <Input
        control={control}
        name="socialReason"
        label={`${ofCompany}.social_reason`}
        required
        mask="NO_SPECIAL_CHARACTERS"
        autoCapitalize="words"
        autoComplete="organization"
        canClear
        {...goesTo(form, 'email')}
      />
      <EmailField form={form} {...goesTo(form, 'telephone')} />
      <Input
        control={control}
        name="telephone"
        label={`${ofCompany}.telephone`}
        mask="PHONE"
        canClear
        {...goesTo(form, 'cell')}
      />
      <Input
        control={control}
        name="cell"
        label={`${ofCompany}.cell`}
        required
        mask="PHONE"
        canClear
        returnKeyType="done"
      />
    </>
  );
}

const EmailField = ({ form, ...props }: { form: ConsumerForm } & Partial<FieldProps>) => (
  <Input
    control={form.control}
    name="email"
    label={`${ofPerson}.email`}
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
