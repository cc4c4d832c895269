/*
 * Shows the document step of the registration: a title, a description and one masked input. The
 * form and its checks belong to the caller; this component only binds the input to them and
 * reports when the customer wants to go on.
 */
import { Input } from '~/components/kit/Input/Input';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { StepTitle } from './StepTitle';
import type { DocumentForm } from './useDocumentForm';

const texts = textsIn('screen.register.document_validation');

interface DocumentFormComponentProps {
  form: DocumentForm;
  /**
   * Called from the keyboard's submit key, and only while the form is valid; otherwise the key
   * does nothing.
   */
  onNext: () => void;
}

/** Asks customers who register with an e-mail for their CPF or CNPJ. */
export const DocumentFormComponent = ({ form, onNext }: DocumentFormComponentProps) => (
  <>
    <StepTitle>{texts('title')}</StepTitle>
    <Text color="gray.600" mb="t5">
      {texts('description')}
    </Text>
    <Input
      control={form.control}
      name="document"
      label={texts('document')}
      mask="CPF_CNPJ"
      canClear
      returnKeyType="next"
      loading={form.isChecking}
      onChangeText={form.onDocumentChange}
      onSubmitEditing={() => form.isValid && onNext()}
    />
  </>
);
