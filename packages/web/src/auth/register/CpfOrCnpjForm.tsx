import { Input } from '~/components/kit/Input/Input';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useWebAuth } from '../WebAuthProvider';

const texts = textsIn('component.web.forms.auth.register.step1.cpf_or_cnpj');

/** Asks a customer who has typed an e-mail for their document: it tells whether they are a person or a company. */
export function CpfOrCnpjForm() {
  const { documentForm, onNext } = useWebAuth().registration;
  return (
    <>
      <Text mb="t5">{texts('description')}</Text>
      <Input
        control={documentForm.control}
        name="document"
        label={texts('document_field.label')}
        placeholder={translate(texts('document_field.placeholder'))}
        mask="CPF_CNPJ"
        autoFocus
        returnKeyType="go"
        loading={documentForm.isChecking}
        testID="registerCpfOrCnpjInputDocumentForm"
        onChangeText={documentForm.onDocumentChange}
        onSubmitEditing={onNext}
      />
    </>
  );
}
