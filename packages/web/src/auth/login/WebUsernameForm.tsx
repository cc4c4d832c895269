/*
 * Draws the first step of the login, while `useWebUsernameForm` holds its state and decides what
 * follows. Enter, the button and the form's own submit event all end in the same `onSubmit`.
 */
import { Button } from '~/components/kit/Button/Button';
import { Input } from '~/components/kit/Input/Input';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { Form } from '../Form';
import { useWebUsernameForm } from './useWebUsernameForm';

const texts = textsIn('component.web.forms.auth.login.username');

/** Asks who the customer is: by e-mail, CPF or CNPJ. */
export function WebUsernameForm() {
  // `field` has to reach the input as its ref, because the hook uses it to take over text that the
  // form state doesn't know yet.
  const { field, control, formState, onSubmit } = useWebUsernameForm();
  return (
    <Form onSubmit={() => void onSubmit()}>
      <Input
        ref={field}
        control={control}
        name="username"
        label={texts('username_field.label')}
        placeholder={translate(texts('username_field.placeholder'))}
        mask="USERNAME"
        autoCapitalize="none"
        autoComplete="username"
        autoFocus
        returnKeyType="go"
        blurOnSubmit={false}
        testID="loginInputUsernameForm"
        onSubmitEditing={onSubmit}
      />
      <Button
        mt="t4"
        disabled={!formState.isValid}
        loading={formState.isSubmitting}
        testID="loginButtonUsernameForm"
        onPress={onSubmit}
      >
        {texts('button.label')}
      </Button>
    </Form>
  );
}
