import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { client } from '~/client/client';
import { useApp } from '~/contexts/app/AppProvider';
import { requiresPersonalData } from '~/contexts/app/appType';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { readSession } from '~/contexts/session/readSession';
import { ME_QUERY } from '~/graphql/consumer/me';
import { personValues, type PersonFormValues } from '~/rules/person';
import {
  clubNaturalValidationSchema,
  legalValidationSchema,
  naturalValidationSchema,
  type Person,
} from '~/rules/personSchema';
import { masks } from '~/utils/masks';
import { useNameCheck } from '../NameCheck/useNameCheck';

interface ConsumerFormOptions {
  /** A new customer's CPF or CNPJ. It decides whether the form is for a person or for a company. */
  document?: string;
  email?: string;
  /** The e-mail is the login name and can't be changed here. */
  emailIsDisabled?: boolean;
}

const emailRefusal = (isTaken?: boolean) => {
  if (isTaken === false) return undefined;
  return `screen.register.legal_person_validation.email_${isTaken ? 'unique' : 'invalid'}`;
};

/** Asks the gateway, because the record on the phone lacks a new e-mail that was saved while the answer got lost. */
async function isOwnEmail(email: string) {
  if (!readSession().isLoggedIn) return false;
  const { data } = await client.query({ query: ME_QUERY });
  return data?.me?.email === email;
}

const isCnpj = (document?: string) => masks.onlyNumbers(document).length > 11;

export type ConsumerForm = ReturnType<typeof useConsumerForm>;

/**
 * The state of the form for a new customer's data, or for that of the logged-in customer. `ConsumerFields` shows it. It
 * keeps its values while the fields are unmounted.
 */
export function useConsumerForm({ document, email, emailIsDisabled = false }: ConsumerFormOptions = {}) {
  const { consumerData } = useConsumer();
  const isDataRequired = requiresPersonalData(useApp().configuration);
  const emails = useNameCheck({
    isAskedFor: (typed) => typed !== consumerData?.email && masks.emailRegex.test(typed),
    refusalOf: emailRefusal,
    isOwn: isOwnEmail,
  });

  const newCustomer = {
    personType: isCnpj(document) ? 'LEGAL' : 'NATURAL',
    documentNo: document,
    email,
    gender: 'U',
  } as const;
  const isLegal = (consumerData ?? newCustomer).personType === 'LEGAL';

  const naturalSchema = isDataRequired ? naturalValidationSchema : clubNaturalValidationSchema;
  const { entries } = isLegal ? legalValidationSchema : naturalSchema;
  const schema = v.object({ ...entries, email: v.pipe(entries.email, emails.rule) });
  const form = useForm<PersonFormValues, unknown, Person>({
    // the values include the fields of both people and companies; the schema checks only those that apply
    resolver: valibotResolver(schema as unknown as v.GenericSchema<PersonFormValues, Person>),
    mode: 'all',
    defaultValues: personValues(consumerData ?? newCustomer),
  });
  const { control, formState, handleSubmit, reset, setFocus, setValue, trigger } = form;
  const { isDirty, isSubmitting, isValid } = formState;

  const fill = useEffectEvent(() => {
    const values = personValues(consumerData ?? newCustomer);
    if (!isDirty) return reset(values);
    if (consumerData) return;
    for (const name of ['cpf', 'cnpj', 'email'] as const)
      if (values[name]) setValue(name, values[name], { shouldValidate: true });
  });
  useEffect(() => fill(), [consumerData, document, email]);

  return {
    control,
    setFocus,
    isLegal,
    /** Whether people also have to give their mobile number, date of birth and sex. */
    isDataRequired,
    emailIsDisabled,
    isCheckingEmail: emails.isAsking,
    isDirty,
    isSubmitting,
    isValid: isValid && !emails.isPending,

    onEmailChange: (typed: string) => emails.check(typed, () => void trigger('email')),

    /** Like the form library's own, but an e-mail with which somebody else logs in is invalid too. */
    handleSubmit: (onValid: (person: Person) => unknown, onInvalid?: () => unknown) =>
      handleSubmit(async (person) => {
        const isFree = await emails.isFree(person.email, () => trigger('email', { shouldFocus: true }));
        if (isFree) await onValid(person);
        else if (isFree === false) onInvalid?.();
      }, onInvalid),

    /** To be called after saving: the form shows the customer's record again. */
    showSaved: () => reset(personValues(readSession().consumer ?? {})),
  };
}
