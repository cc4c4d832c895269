import type * as Sentry from '@sentry/react';
import type { CrashReportsBuild } from './types';
import { withoutSecrets } from './withoutSecrets';

type Library = Pick<typeof Sentry, 'addEventProcessor' | 'captureException'> & {
  withScope: (callback: () => void) => unknown;
};

const firstException = ({ exception }: Sentry.Event) => exception?.values?.[0];

/** Failed connections are not the app's fault. On phones these errors have no name, but a common beginning. */
function isFetchFailure(event: Sentry.Event) {
  const { type, value } = firstException(event) ?? {};
  return type === 'FetchError' || Boolean(value?.startsWith('fetch failed: '));
}

/** The options for both reporting libraries, that of phones and that of browsers. */
export const reportingOptions = ({ dsn, release }: CrashReportsBuild) => ({
  dsn,
  release,
  tracesSampleRate: 0.3,
  beforeBreadcrumb: (breadcrumb: Sentry.Breadcrumb) => withoutSecrets(breadcrumb),
  beforeSend: (event: Sentry.ErrorEvent) => (isFetchFailure(event) ? null : withoutSecrets(event)),
  beforeSendTransaction: <Event extends Sentry.Event>(event: Event) => withoutSecrets(event),
});

/** Reports each exception a second time, as a plain error with only its text. */
export function reportTexts({ addEventProcessor, captureException, withScope }: Library) {
  const reported = new WeakSet<object>();

  addEventProcessor((event, { originalException }) => {
    const exception = firstException(event);
    const isOwn = originalException instanceof Error && reported.has(originalException);
    if (!exception || isOwn || isFetchFailure(event)) return event;
    try {
      const error = new Error(exception.value);
      reported.add(error);
      withScope(() => captureException(error));
    } catch (error) {
      console.warn('[useSentry] captureAndReport error', error);
    }
    return event;
  });
}
