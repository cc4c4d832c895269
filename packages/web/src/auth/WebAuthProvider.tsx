import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { textOf } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { requiresPersonalData } from '~/contexts/app/appType';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import type { Login } from '~/hooks/useLogin';
import { textsIn } from '~/i18n/textsIn';
import { isProfileComplete } from '~/screens/Core/Auth/forms/PasswordForm/isProfileComplete';
import { useRegister } from '~/screens/Core/Register/useRegister';
import { useStepPosition } from '~/screens/Core/Register/useStepPosition';

const forms = ['username', 'password', 'register'] as const;
type AuthForm = (typeof forms)[number];

const texts = textsIn('component.web.forms.auth');

interface WebAuthOptions {
  /** Undefined in the dialog. */
  page?: 'login' | 'register';
  /** The login name in the page's address. */
  givenName?: string;
  /** Called after the login. `path` is the store's page that the customer has to see next, if there is one. */
  onEnd: (path?: string) => void;
}

function useWebAuthValue({ page, givenName = '', onEnd }: WebAuthOptions) {
  const { configuration } = useApp();
  const { handleLogin } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const { position, show, watchStep } = useStepPosition();
  /** The login name that the gateway has checked. */
  const [username, setUsername] = useState('');

  const activeAuthForm = forms[position];
  const onChangeActiveAuthForm = (form: AuthForm) => show(forms.indexOf(form));
  const backToUsername = () => onChangeActiveAuthForm('username');

  const registration = useRegister({
    username,
    onLeave: backToUsername,
    onCreated({ name }) {
      showSnackbar(textOf(texts('register.create_user_message'), { name }), 'success');
      onEnd();
    },
  });

  const headers = {
    username: { title: textOf(texts('login.username.title')), onBack: undefined },
    password: { title: textOf(texts('login.password.title')), onBack: backToUsername },
    register: { title: textOf(texts('register.title')), onBack: registration.onBack },
  };

  return {
    ...headers[activeAuthForm],
    page,
    givenName,
    username,
    activeAuthForm,
    onChangeActiveAuthForm,
    registration,
    /** Returns a function that tells whether the customer is still on this step when a late answer arrives. */
    watchStep,
    tellFailure: () => showSnackbar(textOf('errors.unexpected'), 'danger'),

    goOnWith(name: string, form: AuthForm) {
      setUsername(name);
      if (form === 'register') registration.start();
      onChangeActiveAuthForm(form);
    },

    /** Keeps what the customer has typed into the sign-up. */
    backToStart() {
      setUsername('');
      backToUsername();
    },

    onSignedIn({ accessToken, refreshToken, consumer }: Login) {
      handleLogin(accessToken, refreshToken.token, consumer);
      if (isProfileComplete(consumer, requiresPersonalData(configuration))) return onEnd();
      showSnackbar(textOf(texts('login.update_user_message')), 'warning');
      onEnd('/conta/dados-pessoais');
    },
  };
}

const WebAuthContext = createContext({} as ReturnType<typeof useWebAuthValue>);

export const useWebAuth = () => useContext(WebAuthContext);

export const WebAuthProvider = ({ children, ...options }: PropsWithChildren<WebAuthOptions>) => (
  <WebAuthContext value={useWebAuthValue(options)}>{children}</WebAuthContext>
);
