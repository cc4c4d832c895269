import { client } from '~/client/client';
import { OS, TrackedActivity, type ClickTargetType } from '~/graphql/enums';
import { TRACK_USER_MUTATION } from '~/graphql/notifications/trackUser';
import { TRACK_USER_CLICK_MUTATION } from '~/graphql/notifications/trackUserClick';
import { device } from '~/platform/device';
import { metrics } from '~/platform/metrics';
import { readTag } from '~/platform/readTag';
import { readSession } from '../session/readSession';

const system = metrics.is_android ? 'ANDROID' : 'IOS';
const tag = (key: string) => readTag(`${key}_${system}`) ?? '';

const thisDevice = async () => ({
  activity: TrackedActivity.ACTIVE,
  imei: await device.uniqueId(),
  model: device.model,
  os_version: device.systemVersion,
  app_codepush_version: tag('CODE_PUSH'),
});

const idle = () => new Promise((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

// each part is named, because not every phone's JavaScript engine has `dateStyle` and `timeStyle`
const zone = {
  timeZone: 'America/Sao_Paulo',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
  second: '2-digit',
} as const;

let clock: Promise<Intl.DateTimeFormat> | undefined;

/**
 * Made while the app is idle: loading the time zone is slow, and would delay the first screen. Swedish dates have the
 * order that the gateway expects, and 24 hours.
 */
const clockInBrazil = () => (clock ??= idle().then(() => new Intl.DateTimeFormat('sv-SE', zone)));

/** "2025-12-31 22:30:00" */
async function timeInBrazil(time: Date) {
  // phones differ in separators and leading zeros
  const text = (await clockInBrazil()).format(time);
  const numbers = text.match(/\d+/g)?.map((number) => number.padStart(2, '0')) ?? [];
  return `${numbers.slice(0, 3).join('-')} ${numbers.slice(3).join(':')}`;
}

const ignore = () => {}; // customers needn't know that tracking has failed
const fetchPolicy = 'no-cache'; // nobody reads the answers

/** Tells the gateway which screen the customer has opened. */
export async function trackUser(screen: string) {
  const now = new Date();
  const unitId = readSession().favoriteUnit?.id_erp ?? 'none';
  const userTrackingInfo = {
    ...(await thisDevice()),
    os: OS[system],
    app_store_version: `${tag('APP_VERSION_CODE')}/${tag('APP_BUILD_CODE')}`,
  };
  const variables = {
    generalTrackingInfo: { timestamp: await timeInBrazil(now), unitId },
    userTrackingInfo,
    screen,
  };
  await client.mutate({ mutation: TRACK_USER_MUTATION, variables, fetchPolicy }).catch(ignore);
}

/** Tells the gateway which message, banner or flyer the customer has opened. */
async function trackUserClick(target: { clickTargetId: string; clickTargetType: ClickTargetType }) {
  const { favoriteStore, favoriteUnit } = readSession();
  const unitId = favoriteStore?.id ?? favoriteUnit?._id ?? '';
  const variables = {
    userClickInfo: { click_target_id: target.clickTargetId, click_target_type: target.clickTargetType },
    generalTrackingInfo: { unitId, timestamp: String(Date.now()) },
    userTrackingInfo: {
      ...(await thisDevice()),
      os: device.systemName === 'iOS' ? OS.IOS : OS.ANDROID,
      app_store_version: device.appVersion,
    },
  };
  await client.mutate({ mutation: TRACK_USER_CLICK_MUTATION, variables, fetchPolicy }).catch(ignore);
}

export const useTrackUserClick = () => ({ trackUserClick });
