/*
 * Draws the form with which a customer or a guest writes to the retailer, once as a contact form
 * and once as a job application. Both screens differ only in the text on top and the message type;
 * state, validation and sending come from useMessageForm. The form is keyed by the customer's id,
 * so a change of customer mounts a new one.
 */
import { Screen } from '~/components/frame/Screen/Screen';
import { Button } from '~/components/kit/Button/Button';
import { FileUpload } from '~/components/kit/FileUpload/FileUpload';
import { Input } from '~/components/kit/Input/Input';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { StoreContactsInForms } from '~/components/store/StoreContactsInForms/StoreContactsInForms';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { TypeMessage } from '~/graphql/enums';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { useMessageForm } from './useMessageForm';

const texts = textsIn('screen.store_forms.form');

interface StoreFormProps {
  /** The key of the text above the form. */
  text: string;
  /**
   * Goes out with the message and also decides, in useMessageForm, whether a file is required.
   */
  typeMessage: TypeMessage;
}

/**
 * The placeholder is translated here, while the label is passed on as a key. `field` is the name
 * in the texts, which can differ from the form's: `document_no` belongs to `documentNo`.
 */
const namesOf = (field: string) => ({
  label: texts(`${field}.label`),
  placeholder: translate(texts(`${field}.placeholder`)),
});

/** Whoever comes next, also as a guest, gets a new form, without what the last customer has typed. */
const StoreForm = (props: StoreFormProps) => <MessageForm key={useConsumer().consumerData?.id} {...props} />;

function MessageForm({ text, typeMessage }: StoreFormProps) {
  // Fields with a value in `known` are read-only. An empty one stays open, so a customer whose
  // record lacks an e-mail can type it.
  const { form, known, isValid, isSending, onSubmit } = useMessageForm(typeMessage);
  const { control, setFocus } = form;
  return (
    <Screen backgroundColor="white">
      <Text>{text}</Text>
      <Separator my="t4" />
      <Input
        control={control}
        name="name"
        required
        autoCapitalize="words"
        autoComplete="name"
        readOnly={Boolean(known.name)}
        {...namesOf('name')}
      />
      <Input
        control={control}
        name="documentNo"
        mask="CPF_CNPJ"
        readOnly={Boolean(known.documentNo)}
        {...namesOf('document_no')}
      />
      <Input
        control={control}
        name="email"
        required
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        readOnly={Boolean(known.email)}
        {...namesOf('email')}
      />
      <Input
        control={control}
        name="subject"
        required
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => setFocus('message')}
        {...namesOf('subject')}
      />
      <Input
        control={control}
        name="message"
        required
        multiline
        height={200}
        characterCount
        maxLength={5000}
        {...namesOf('message')}
      />
      <FileUpload
        control={control}
        name="file"
        label={texts('file_upload.label')}
        title={texts('file_upload.title')}
        subtitle={texts('file_upload.subtitle')}
      />
      <Button size="lg" disabled={!isValid} loading={isSending} onPress={onSubmit}>
        {texts('submit.label')}
      </Button>
      <StoreContactsInForms mt="t8" />
    </Screen>
  );
}

/**
 * Here the file may be left out.
 */
export const ContactUs = () => <StoreForm text="screen.store_forms.contact.text" typeMessage="CONTACT_US" />;

/**
 * Here the button stays disabled until a file is attached, though the form marks no field
 * differently.
 */
export const WorkUs = () => <StoreForm text="screen.store_forms.work.text" typeMessage="WORK_WITH_US" />;
