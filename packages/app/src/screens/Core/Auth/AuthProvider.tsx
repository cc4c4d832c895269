/*
 * Holds the state that the login's forms share and decides which step follows a login name. The
 * name is looked up at the gateway, the answer is kept as checkedUser, and the customer moves on
 * to the registration, the password or the recovery channels. Opening forms, reporting failures
 * and telling whether an answer is still awaited come from useActiveForm. The forms reach all this
 * through useAuth.
 */
import type { ResultOf } from 'gql.tada';
import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { client } from '~/client/client';
import { CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY } from '~/graphql/consumer/checkConsumerHasLoginAndPassword';
import { PASSWORD_RECOVERY_CHANNELS_QUERY } from '~/graphql/consumer/passwordRecoveryChannels';
import { isOn } from '~/navigation/routeParams';
import { useNavigator } from '~/navigation/useNavigator';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { usePasswordRecovery, type RecoveryChannel } from '~/hooks/usePasswordRecovery';
import { useActiveForm } from './useActiveForm';
import { usernameType, type UsernameType } from '~/rules/usernameType';

/** What the gateway knows about a login name. The `username` is without punctuation. */
export type CheckedUser = { type?: UsernameType; username: string } & NonNullable<
  ResultOf<typeof CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY>['checkConsumerHasLoginAndPassword']
>;

/** Answers about login names mustn't stay on the device. */
const fetchPolicy = 'no-cache';

function useAuthValue() {
  const { navigate, params } = useNavigator<'auth'>();
  // Only "contacts" opens another form first; the parameter "recovery" starts with the login name
  // too, as the recovery needs it.
  const panel = useActiveForm(params?.form === 'contacts' ? 'storeContacts' : 'usernameForm');
  const { isAwaited, goOn, tellFailure } = panel;
  const [checkedUser, setCheckedUser] = useState<CheckedUser | null>(null);
  const [selectedRecoveryChannel, onChangeSelectedRecoveryChannel] = useState<RecoveryChannel>('email');
  const recovery = usePasswordRecovery(checkedUser?.username ?? '');
  const [availableRecoveryChannels, setChannels] = useState<Record<RecoveryChannel, boolean>>();
  // The look-up and the request for the recovery channels share this guard, so isCheckingConsumer
  // is true during both. A failed step ends in tellFailure and isn't thrown on to the form.
  const [ask, isCheckingConsumer] = useOneAtATime((step: () => Promise<void>) => step().catch(tellFailure));

  async function showRecoveryChannels() {
    const { data } = await client.query({ query: PASSWORD_RECOVERY_CHANNELS_QUERY, fetchPolicy });
    if (!data?.passwordRecoveryChannels) return;
    setChannels(data.passwordRecoveryChannels);
    goOn('passwordRecoveryMethodForm');
  }

  /** A customer who has come back from the recovery to the first form logs in, although the address stays the same. */
  const isRecovery = params?.form === 'recovery' && !availableRecoveryChannels;

  async function checkConsumer(username: string) {
    const { data } = await client.query({
      query: CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY,
      variables: { username },
      fetchPolicy,
    });
    // Without an answer, or once the customer has gone back, nothing may change: a late answer
    // would otherwise open the registration over another screen.
    const consumer = data?.checkConsumerHasLoginAndPassword;
    if (!consumer || !isAwaited()) return;

    const type = usernameType(username);
    setCheckedUser({ type, username, ...consumer });
    // An unknown name goes to the registration, and a known one with a password to the password
    // form. A customer without a password, or one who came for the recovery, gets the channels;
    // that request already runs inside ask, so its failure is reported the same way.
    if (!consumer.consumerExists) navigate('register', { type, username });
    else if (consumer.consumerHasPassword && !isRecovery) goOn('passwordForm');
    else await showRecoveryChannels();
  }

  return {
    ...panel,
    checkedUser,
    onCheckConsumer: (username = '') => ask(() => checkConsumer(username)),
    availableRecoveryChannels,
    selectedRecoveryChannel,
    onChangeSelectedRecoveryChannel,
    canRecoveryPasswordByEmail: Boolean(availableRecoveryChannels?.email && checkedUser?.consumerHasEmail),
    canRecoveryPasswordBySms: Boolean(availableRecoveryChannels?.sms && checkedUser?.consumerHasPhone),
    isCheckingConsumer,
    redirecting: isOn(params?.redirecting),
    getPasswordRecoveryChannels: () => ask(showRecoveryChannels),
    ...recovery,
  };
}

/**
 * The default is an empty object under a cast, so outside AuthProvider the fields are undefined
 * and the compiler doesn't notice.
 */
const AuthContext = createContext({} as ReturnType<typeof useAuthValue>);

export const useAuth = () => useContext(AuthContext);

/** Holds what the forms of the login share. */
export const AuthProvider = ({ children }: PropsWithChildren) => (
  <AuthContext value={useAuthValue()}>{children}</AuthContext>
);
