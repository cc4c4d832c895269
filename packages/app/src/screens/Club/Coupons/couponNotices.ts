import type { SealName } from './components/Seal';

/** What is told in place of the coupon or the field: a seal, texts and the ways on, by the names of their actions. */
export interface CouponNotice<Action extends string> {
  seal: SealName;
  title: string;
  /** A size larger than the texts after it. */
  lead?: string;
  texts: readonly string[];
  answers?: readonly { text: string; action: Action; look?: 'strong' | 'link' }[];
}

const details = (name: string) => `screen.coupon_details.${name}`;
const register = (name: string) => `screen.coupon_register.${name}`;

export type EActivateState = 'Loading' | 'Idle' | 'Missing' | keyof typeof activateNotices;

type ActivateAction = 'activate' | 'inactivate' | 'keepOther' | 'goBack' | 'navigateHome' | 'tryAgain';

const toWallet = { text: details('go_to_wallet_btn'), action: 'goBack' } as const;

export const activateNotices = {
  ChangeRequested: {
    seal: 'question',
    title: details('change_requested.title'),
    texts: [details('change_requested.body_1'), details('change_requested.body_2')],
    answers: [
      { text: details('change_requested.continue_btn'), action: 'activate', look: 'strong' },
      { text: details('change_requested.negative_btn'), action: 'keepOther' },
    ],
  },
  ConfirmInactivation: {
    seal: 'question',
    title: details('confirm_inactivation.title'),
    texts: [details('confirm_inactivation.body')],
    answers: [
      { text: details('confirm_inactivation.continue_btn'), action: 'inactivate', look: 'strong' },
      { text: details('confirm_inactivation.negative_btn'), action: 'goBack' },
    ],
  },
  Submitting: { seal: 'waiting', title: details('submitting.title'), texts: [details('submitting.body')] },
  Success: {
    seal: 'done',
    title: details('success.title'),
    texts: [details('success.body')],
    answers: [{ text: details('success.home_btn'), action: 'navigateHome' }],
  },
  Inactivated: {
    seal: 'off',
    title: details('inactivated.title'),
    texts: [details('inactivated.body')],
    answers: [toWallet],
  },
  Fail: { seal: 'broken', title: details('fail.title'), texts: [details('fail.body')], answers: [toWallet] },
  Missing: {
    seal: 'broken',
    title: details('missing.title'),
    texts: [details('missing.body')],
    answers: [{ text: 'error.try_again', action: 'tryAgain', look: 'strong' }, toWallet],
  },
} as const satisfies Record<string, CouponNotice<ActivateAction>>;

export type ERegisterState = 'Idle' | keyof typeof registerNotices;

type RegisterAction = 'seeConditions' | 'restart' | 'goToWallet';

export const registerNotices = {
  Validating: {
    seal: 'waiting',
    title: register('validating.title'),
    texts: [register('validating.subtitle')],
  },
  Success: {
    seal: 'coupon',
    title: register('success.title'),
    lead: register('success.subtitle_1'),
    texts: [register('success.subtitle_2')],
    answers: [
      { text: register('success.button_conditions'), action: 'seeConditions' },
      { text: register('success.button_wallet'), action: 'goToWallet', look: 'link' },
    ],
  },
  Fail: {
    seal: 'broken',
    title: register('fail.title'),
    texts: [register('fail.subtitle')],
    answers: [
      { text: register('fail.button_new_coupon'), action: 'restart' },
      { text: register('fail.button_wallet'), action: 'goToWallet', look: 'link' },
    ],
  },
} as const satisfies Record<string, CouponNotice<RegisterAction>>;
