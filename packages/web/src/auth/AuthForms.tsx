/*
 * Renders whichever form the surrounding `WebAuthProvider` has made active, so steps change within
 * the same page or dialog.
 */
import { WebPasswordForm } from './login/WebPasswordForm';
import { WebUsernameForm } from './login/WebUsernameForm';
import { RegisterSteps } from './register/RegisterSteps';
import { useWebAuth } from './WebAuthProvider';

const forms = { username: WebUsernameForm, password: WebPasswordForm, register: RegisterSteps };

export function AuthForms() {
  const Form = forms[useWebAuth().activeAuthForm];
  return <Form />;
}
