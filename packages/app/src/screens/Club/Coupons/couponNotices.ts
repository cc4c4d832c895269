/*
 * Holds the messages of two coupon flows as data: activating or deactivating a coupon, and
 * registering one. Each key is a state of its flow, and the state types are derived from the keys,
 * so a new notice also becomes a new state. `Notice` draws an entry and runs the function that its
 * caller supplies for a button's action. The texts are looked up once, when the module loads.
 */
import { textsIn } from '~/i18n/textsIn';
import type { StateIconName } from './components/StateIcon';

/** A message in place of the coupon or the form. Each button names the action that it runs. */
export interface CouponNotice<Action extends string> {
  icon: StateIconName;
  title: string;
  /** Larger than the texts after it. */
  lead?: string;
  texts: readonly string[];
  /**
   * Without a `look`, a button is drawn in the `cancel` variant; 'strong' gives `secondary`, and
   * 'link' an underlined text. Without `buttons`, the notice itself offers no way on, as while a
   * request is being submitted.
   */
  buttons?: readonly { text: string; action: Action; look?: 'strong' | 'link' }[];
}

const details = textsIn('screen.coupon_details');
const register = textsIn('screen.coupon_register');

/**
 * `Loading` and `Idle` have no notice, so they must be handled before a state is used as a key of
 * `activateNotices`.
 */
export type EActivateState = 'Loading' | 'Idle' | 'Missing' | keyof typeof activateNotices;

type ActivateAction = 'activate' | 'inactivate' | 'keepOther' | 'goBack' | 'navigateHome' | 'tryAgain';

/**
 * `as const` keeps the action as the literal 'goBack'; widened to a string, it would not fit
 * `ActivateAction`.
 */
const toWallet = { text: details('go_to_wallet_btn'), action: 'goBack' } as const;

/**
 * `satisfies` checks each entry and its actions but keeps the exact keys, which `EActivateState`
 * reads. A type annotation with string keys would let any string pass as a state.
 */
export const activateNotices = {
  ChangeRequested: {
    icon: 'question',
    title: details('change_requested.title'),
    texts: [details('change_requested.body_1'), details('change_requested.body_2')],
    buttons: [
      { text: details('change_requested.continue_btn'), action: 'activate', look: 'strong' },
      { text: details('change_requested.negative_btn'), action: 'keepOther' },
    ],
  },
  ConfirmInactivation: {
    icon: 'question',
    title: details('confirm_inactivation.title'),
    texts: [details('confirm_inactivation.body')],
    buttons: [
      { text: details('confirm_inactivation.continue_btn'), action: 'inactivate', look: 'strong' },
      { text: details('confirm_inactivation.negative_btn'), action: 'goBack' },
    ],
  },
  Submitting: { icon: 'waiting', title: details('submitting.title'), texts: [details('submitting.body')] },
  Success: {
    icon: 'done',
    title: details('success.title'),
    texts: [details('success.body')],
    buttons: [{ text: details('success.home_btn'), action: 'navigateHome' }],
  },
  Inactivated: {
    icon: 'off',
    title: details('inactivated.title'),
    texts: [details('inactivated.body')],
    buttons: [toWallet],
  },
  Fail: { icon: 'broken', title: details('fail.title'), texts: [details('fail.body')], buttons: [toWallet] },
  Missing: {
    icon: 'broken',
    title: details('missing.title'),
    texts: [details('missing.body')],
    buttons: [{ text: 'error.try_again', action: 'tryAgain', look: 'strong' }, toWallet],
  },
} as const satisfies Record<string, CouponNotice<ActivateAction>>;

/**
 * `Idle` has no entry in `registerNotices`, so it can't be used to look one up.
 */
export type ERegisterState = 'Idle' | keyof typeof registerNotices;

type RegisterAction = 'seeConditions' | 'restart' | 'goToWallet';

export const registerNotices = {
  Validating: {
    icon: 'waiting',
    title: register('validating.title'),
    texts: [register('validating.subtitle')],
  },
  Success: {
    icon: 'coupon',
    title: register('success.title'),
    lead: register('success.subtitle_1'),
    texts: [register('success.subtitle_2')],
    buttons: [
      { text: register('success.button_conditions'), action: 'seeConditions' },
      { text: register('success.button_wallet'), action: 'goToWallet', look: 'link' },
    ],
  },
  Fail: {
    icon: 'broken',
    title: register('fail.title'),
    texts: [register('fail.subtitle')],
    buttons: [
      { text: register('fail.button_new_coupon'), action: 'restart' },
      { text: register('fail.button_wallet'), action: 'goToWallet', look: 'link' },
    ],
  },
} as const satisfies Record<string, CouponNotice<RegisterAction>>;
