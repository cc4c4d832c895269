/*
 * Shows the second step of the login, which asks for the password of the name that the first step
 * has checked. That name comes from `WebAuthProvider`, while `useWebPasswordForm` validates the
 * password, sends it and handles the answer. The field's Enter key and the button share one
 * `onSubmit`, so both take the same way.
 */
import Link from 'next/link';
import { Button } from '~/components/kit/Button/Button';
import { PasswordField } from '~/components/kit/PasswordField/PasswordField';
import { textOf } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { storePath } from '../../navigation/storePaths';
import { usePage } from '../../shell/PageContext';
import { Form } from '../Form';
import { useWebAuth } from '../WebAuthProvider';
import { recoveryPage } from '../accountPaths';
import { useWebPasswordForm } from './useWebPasswordForm';

const texts = textsIn('component.web.forms.auth.login.password');

export function WebPasswordForm() {
  const { username } = useWebAuth();
  const { control, formState, onSubmit } = useWebPasswordForm();
  // `goOnWith` opens this step after the gateway's answer, when the scripts already run, so `Form`
  // needs no `onSubmit` here.
  return (
    <Form>
      {/* password managers store this login name with the password */}
      <input type="text" hidden readOnly autoComplete="username" value={username} />
      <PasswordField
        control={control}
        name="password"
        label={texts('password_field.label')}
        placeholder={translate(texts('password_field.placeholder'))}
        autoComplete="current-password"
        autoFocus
        returnKeyType="done"
        blurOnSubmit={false}
        testID="loginInputPasswordForm"
        AfterComponent={ForgotPassword}
        onSubmitEditing={onSubmit}
      />
      <Button
        disabled={!formState.isValid}
        loading={formState.isSubmitting}
        testID="loginButtonPasswordForm"
        onPress={onSubmit}
      >
        {texts('button.label')}
      </Button>
    </Form>
  );
}

/**
 * Handed to the password field as a component without props, so it reads the login name from the
 * context itself.
 */
function ForgotPassword() {
  const { slug } = usePage();
  return (
    <Link className="forgot-password" href={storePath(slug, recoveryPage(useWebAuth().username))}>
      {textOf(texts('forgot_password.label'))}
    </Link>
  );
}
