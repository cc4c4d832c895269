/*
 * Holds the form for a single document and joins it with the check whether that document is taken.
 * Typing starts the check, and its answer validates the field again, so that documents.rule can
 * report the result as a field error. Submitting waits for isFree, and only then does the caller
 * get the document.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { useNameCheck } from '~/components/account/NameCheck/useNameCheck';
import { textsIn } from '~/i18n/textsIn';
import { Validate } from '~/utils/validate';

const texts = textsIn('screen.register.document_validation');

const documentValidation = v.pipe(
  v.string(),
  v.nonEmpty(texts('document_required')),
  v.check(Validate.cpfOrCnpj, texts('invalid')),
);

export type DocumentForm = ReturnType<typeof useDocumentForm>;

/** The form for the CPF or CNPJ of a customer who registers with an e-mail. */
export function useDocumentForm() {
  const documents = useNameCheck({
    isAskedFor: Validate.cpfOrCnpj,
    refusalOf: (isTaken) => (isTaken ? texts('unique') : undefined),
  });
  const { control, formState, handleSubmit, trigger } = useForm({
    resolver: valibotResolver(v.object({ document: v.pipe(documentValidation, documents.rule) })),
    mode: 'all',
    defaultValues: { document: '' },
  });

  // isValid stays false while a check is pending, even if the document itself passes the rules.
  return {
    control,
    isChecking: documents.isAsking,
    isSubmitting: formState.isSubmitting,
    isValid: formState.isValid && !documents.isPending,

    onDocumentChange: (text: string) => documents.check(text, () => void trigger('document')),

    handleSubmit: (onValid: (document: string) => unknown) =>
      handleSubmit(async ({ document }) => {
        // If the document turns out to be taken, validating again shows the message and moves the
        // focus to the field.
        const isFree = await documents.isFree(document, () => trigger('document', { shouldFocus: true }));
        if (isFree) await onValid(document);
      }),
  };
}
