import { useNavigation } from '@react-navigation/native';
import type { ResultOf } from 'gql.tada';
import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { useSnackBar } from '../../../components/SnackBar/useSnackBar';
import {
  useCheckConsumerHasLoginAndPasswordLazyQuery,
  type CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY,
} from '../../../graphql/consumer/checkConsumerHasLoginAndPassword';
import { usePasswordRecoveryChannelsLazyQuery } from '../../../graphql/consumer/passwordRecoveryChannels';
import { useNavigator } from '../../../hooks/useNavigator';
import { translate } from '../../../i18n/translate';
import { usernameType, type UsernameType } from './usernameType';
import { useRetryAfter } from './useRetryAfter';

export type FormKey =
  | 'usernameForm'
  | 'passwordForm'
  | 'passwordRecoveryMethodForm'
  | 'passwordRecoveryConfirmMethodForm'
  | 'storeContacts'
  | 'confirmTokenForm'
  | 'newPasswordForm';

export type RecoveryChannel = 'email' | 'sms';

/** What the gateway knows of a login name, which it was sent without punctuation. */
export type CheckedUser = { type?: UsernameType; username: string } & NonNullable<
  ResultOf<typeof CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY>['checkConsumerHasLoginAndPassword']
>;

/** What the recovery's forms hand on to each other. */
export interface PasswordRecoveryInfo {
  consumerId?: string;
  email?: string;
  requestId?: string | null;
  messageSent?: boolean;
  /** The phone number as the customer typed it. */
  sms?: string;
  /** Only once the gateway has accepted it. */
  recoveryCode?: string;
}

interface AuthParams {
  /** The drawer sends a boolean, a path a text. */
  redirecting: boolean | string;
  form: string;
}

function useAuthValue() {
  const { navigate, params } = useNavigator<AuthParams>();
  const navigation = useNavigation();
  const { showSnackbar } = useSnackBar();
  const [activeForm, onChangeActiveForm] = useState<FormKey>(
    params?.form === 'contacts' ? 'storeContacts' : 'usernameForm',
  );
  const [checkedUser, setCheckedUser] = useState<CheckedUser | null>(null);
  const [selectedRecoveryChannel, onChangeSelectedRecoveryChannel] = useState<RecoveryChannel | ''>('');
  const [passwordRecoveryInfo, onChangePasswordRecoveryInfo] = useState<PasswordRecoveryInfo | null>(null);
  const [recoveryRetryAfter, onChangeRecoveryRetryAfter] = useRetryAfter();
  const [availableRecoveryChannels, setChannels] = useState<Record<RecoveryChannel, boolean>>();

  const [checkConsumer, check] = useCheckConsumerHasLoginAndPasswordLazyQuery({
    fetchPolicy: 'network-only',
  });
  const [askForChannels, channels] = usePasswordRecoveryChannelsLazyQuery({ fetchPolicy: 'network-only' });

  function tellFailure() {
    // a question that the customer went away from fails too
    if (navigation.isFocused()) showSnackbar(translate('errors.unexpected'), 'danger');
  }

  async function getPasswordRecoveryChannels() {
    try {
      const { data } = await askForChannels();
      if (!data?.passwordRecoveryChannels) return;
      setChannels(data.passwordRecoveryChannels);
      onChangeActiveForm('passwordRecoveryMethodForm');
    } catch {
      tellFailure();
    }
  }

  async function onCheckConsumer(username = '') {
    try {
      const { data } = await checkConsumer({ variables: { username } });
      const consumer = data?.checkConsumerHasLoginAndPassword;
      if (!consumer || !navigation.isFocused()) return;

      const type = usernameType(username);
      setCheckedUser({ type, username, ...consumer });
      if (!consumer.consumerExists) navigate('register', { type, username });
      else if (consumer.consumerHasPassword) onChangeActiveForm('passwordForm');
      else await getPasswordRecoveryChannels();
    } catch {
      tellFailure();
    }
  }

  return {
    activeForm,
    checkedUser,
    onCheckConsumer,
    availableRecoveryChannels,
    selectedRecoveryChannel,
    onChangeSelectedRecoveryChannel,
    onChangeActiveForm,
    canRecoveryPasswordByEmail: Boolean(availableRecoveryChannels?.email && checkedUser?.consumerHasEmail),
    canRecoveryPasswordBySms: Boolean(availableRecoveryChannels?.sms && checkedUser?.consumerHasPhone),
    isCheckingConsumer: check.loading || channels.loading,
    redirecting: params?.redirecting === true || params?.redirecting === 'true',
    passwordRecoveryInfo,
    onChangePasswordRecoveryInfo,
    getPasswordRecoveryChannels,
    recoveryRetryAfter,
    onChangeRecoveryRetryAfter,
  };
}

const AuthContext = createContext({} as ReturnType<typeof useAuthValue>);

export const useAuth = () => useContext(AuthContext);

/** What the forms of the login panel share, for as long as the panel is open. */
export const AuthProvider = ({ children }: PropsWithChildren) => (
  <AuthContext value={useAuthValue()}>{children}</AuthContext>
);
