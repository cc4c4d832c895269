/*
 * Turns a typed login name into the next step. The name is masked for display, validated,
 * normalized and sent to the gateway, whose answer leads to the password form, the sign-up or the
 * recovery page. Steps inside the dialog or page change through `WebAuthProvider`; the others are
 * opened by the router. A name from the page's address takes the same way.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import Router from 'next/router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from 'react-hook-form';
import type { TextInput } from 'react-native';
import * as v from 'valibot';
import { client } from '~/client/client';
import { CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY } from '~/graphql/consumer/checkConsumerHasLoginAndPassword';
import { useFreshMessages } from '~/hooks/useFreshMessages';
import { masks } from '~/utils/masks';
import { normalizeUsername } from '~/utils/text';
import { Validate } from '~/utils/validate';
import { storePath } from '../../navigation/storePaths';
import { usePage } from '../../shell/PageContext';
import { useEarlyText } from '../../shell/useEarlyText';
import { recoveryPage, registerPage } from '../accountPaths';
import { useWebAuth } from '../WebAuthProvider';

const invalid = 'component.web.forms.auth.login.username.username_field.validation.invalid_username';

const schema = v.object({ username: v.pipe(v.string(), v.trim(), v.check(Validate.username, invalid)) });

/** Asks the gateway whether a login name has an account and a password, and opens the form that comes next. */
export function useWebUsernameForm() {
  const { slug } = usePage();
  const { page, givenName, username: lastName, goOnWith, watchStep, tellFailure } = useWebAuth();
  // a customer who goes back from the next form finds the name that they typed
  const knownName = masks.username(lastName || givenName);
  const { control, formState, handleSubmit, setValue, trigger } = useForm({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    defaultValues: { username: knownName },
  });
  const field = useRef<TextInput>(null);
  useEarlyText(field, knownName, (text) =>
    setValue('username', masks.username(text), { shouldValidate: true }),
  );

  async function checkLogin(typed: string) {
    // Taken before the query, so that an answer arriving after the customer has left this step
    // opens nothing.
    const isAwaited = watchStep();
    const username = normalizeUsername(typed);
    const { data } = await client.query({
      query: CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY,
      variables: { username },
      fetchPolicy: 'no-cache', // a login name that a guest has tried mustn't stay in the browser
    });
    const answer = data?.checkConsumerHasLoginAndPassword;
    // A missing answer must not pass for "no such account", which would lead to the sign-up. The
    // error ends in `tellFailure`, through the `catch` in `onSubmit`.
    if (!answer) throw new Error('The gateway said nothing about the login name');
    if (!isAwaited()) return;

    const open = (path: string) => void Router.push(storePath(slug, path));
    // An account without a password has to get one first, wherever the form is shown. An unknown
    // name on the login page moves to the sign-up page, with the name in the address; in the
    // dialog or on the sign-up page itself, the sign-up opens in place.
    if (answer.consumerExists && !answer.consumerHasPassword) open(recoveryPage(username));
    else if (answer.consumerExists) goOnWith(username, 'password');
    else if (page === 'login') open(registerPage(username));
    else goOnWith(username, 'register');
  }

  const onSubmit = useFreshMessages(
    handleSubmit(async ({ username }) => {
      if (!formState.isSubmitting) await checkLogin(username).catch(tellFailure);
    }),
  );

  const checkGivenName = useEffectEvent(() => {
    // This form mounts again when the customer comes back from a later step. `lastName` is set by
    // then; without this check the sign-up page would submit the given name again and send them
    // straight forward.
    if (!givenName || lastName) return;
    if (page === 'register') void onSubmit();
    else void trigger(); // the name in the address may be invalid
  });
  useEffect(() => checkGivenName(), []);

  return { field, control, formState, onSubmit };
}
