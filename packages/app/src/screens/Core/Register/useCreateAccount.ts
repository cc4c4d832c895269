/*
 * Sends the sign-up request and turns its answer into a session. A failed request doesn't prove
 * that no account exists, so the hook remembers that one was sent and then tries to log in with
 * the same name and password. Both ways to succeed end in begin, which starts the session before
 * it calls onCreated.
 */
import type { VariablesOf } from 'gql.tada';
import { useRef } from 'react';
import { cacheHelper } from '~/client/cacheHelper';
import { SCREEN_OPEN, ScreenOpenTypes, TYPED_ADDRESS_QUERY } from '~/client/localState';
import { timeLimits } from '~/client/requestContext';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { hasClub, hasShop } from '~/contexts/app/appType';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useCreateUserMutation, type CREATE_USER_MUTATION } from '~/graphql/consumer/createUser';
import { useLogin, type Login } from '~/hooks/useLogin';
import { translate } from '~/i18n/translate';
import { channel } from '~/platform/channel';
import { device } from '~/platform/device';

/**
 * The caller can't pass a source, because createAccount adds it.
 */
type NewConsumer = Omit<VariablesOf<typeof CREATE_USER_MUTATION>['data'], 'source'>;

/**
 * What the sign-up answer and the login answer have in common, so that begin can take either.
 */
type NewSession = Pick<Login, 'accessToken' | 'consumer'> & { refreshToken: { token: string } };

const isStorefront = channel === 'web';

/**
 * A function, because the screen noted in the cache can change until the account is created. On
 * the storefront the cache isn't read.
 */
const source = () =>
  isStorefront || cacheHelper.readQuery(SCREEN_OPEN)?.screenOpen === ScreenOpenTypes.Ecommerce
    ? 'ECOMMERCE'
    : 'QXZ';

/** Creates an account exactly once, and logs the customer in. */
export function useCreateAccount(onCreated: (consumer: Login['consumer']) => void) {
  const { configuration, loyaltyTerms: terms } = useApp();
  const { handleLogin } = useConsumer();
  const { showSnackbar } = useSnackBar();
  // keeps the password and the answer out of the cache
  const [createUser] = useCreateUserMutation({
    fetchPolicy: 'no-cache',
    context: { timeLimit: timeLimits.signUp },
  });
  const { sendLogin } = useLogin();
  // A ref, because logInIfCreated must see the change at once, within the same call and without a
  // new rendering.
  const wasSent = useRef(false);

  function begin({ accessToken, refreshToken, consumer }: NewSession) {
    handleLogin(accessToken, refreshToken.token, consumer);
    cacheHelper.writeQuery(TYPED_ADDRESS_QUERY, { typedAddress: null }); // the new account has it
    onCreated(consumer);
  }

  async function agreements() {
    const imei = isStorefront ? '' : await device.uniqueId();
    // Terms without a known version are sent with an empty one; terms the retailer doesn't use are
    // sent as null.
    const accept = (version?: string | null) => ({ imei, version: version ?? '' });
    return {
      loyaltyTerms: hasClub(configuration) ? accept(terms?.loyaltyTerms?.version) : null,
      ecommerceTerms: hasShop(configuration) ? accept(terms?.ecommerceTerms?.version) : null,
    };
  }

  /** Logs in if an earlier attempt has created the account although its answer got lost. Returns whether it has. */
  async function logInIfCreated(username: string, password: string): Promise<boolean> {
    // Before the first attempt there is no account to find, which saves a login request.
    if (!wasSent.current) return false;
    try {
      begin(await sendLogin(username, password));
      return true;
    } catch {
      // A refused login and a lost one look the same here: the account counts as not created.
      return false;
    }
  }

  return {
    logInIfCreated,

    async createAccount(consumer: NewConsumer) {
      const variables = { data: { ...consumer, source: source() }, ...(await agreements()) } as const;
      // Set before the request and not after its answer, since a lost answer is the very case it
      // is for.
      wasSent.current = true;
      try {
        const { data } = await createUser({ variables });
        // Sends an answer without an account down the same path as a failed request.
        if (!data?.createConsumer) throw new Error('The gateway answered no account');
        begin(data.createConsumer);
      } catch (error) {
        console.warn('The account may not be there:', error);
        // The customer sees an error only if this login fails too.
        if (await logInIfCreated(consumer.documentNo, consumer.password)) return;
        showSnackbar(translate('errors.unexpected'), 'danger');
      }
    },
  };
}
