/*
 * Keeps the document number for the invoice and the form that changes it. A saved number becomes a
 * purchase note, which from then on takes precedence over the one in the customer's data. Opening
 * the sheet should go through `onStartDocument`, since the form takes its default from the first
 * render, when the customer's data may not be there.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { usePurchaseNote } from '~/contexts/session/usePurchaseNote';
import { textsIn } from '~/i18n/textsIn';
import { masks } from '~/utils/masks';
import { Validate } from '~/utils/validate';

const texts = textsIn('screen.checkout.summary.validation');

/**
 * The check lets empty text pass, so that an empty field gets one message, not two.
 */
const documentSchema = v.object({
  document: v.pipe(
    v.string(),
    v.nonEmpty(texts('document_required')),
    v.check((text) => !text || Validate.cpfOrCnpj(text), texts('document_invalid')),
  ),
});

/** The number for the invoice: the customer's own until they type another. */
export function useDocument(onSaved: () => void) {
  const { consumerData } = useConsumer();
  const [typed, setTyped] = usePurchaseNote('invoiceDocument');
  const documentNo = typed ?? masks.username(consumerData?.documentNo, false);
  const {
    control,
    reset,
    handleSubmit,
    formState: { isDirty },
  } = useForm({
    resolver: valibotResolver(documentSchema),
    mode: 'all',
    defaultValues: { document: documentNo },
  });
  return {
    documentNo,
    documentControl: control,
    /** Fills the sheet's field with the current number, unless the customer has typed another. */
    onStartDocument() {
      if (!isDirty) reset({ document: documentNo });
    },
    onSaveDocumentNo: handleSubmit(({ document }) => {
      // Runs just for a valid number, so an invalid one is neither kept nor closes the sheet.
      setTyped(document);
      onSaved();
    }),
  };
}
