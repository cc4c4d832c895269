import type * as Sentry from '@sentry/react';
import type { CrashReportsBuild } from './types';
import { withoutSecrets } from './withoutSecrets';

type Library = Pick<typeof Sentry, 'addEventProcessor' | 'captureException'> & {
  withScope: (callback: () => void) => unknown;
};

const firstException = ({ exception }: Sentry.Event) => exception?.values?.[0];

/** The connection's failures are no faults of the app. A phone's bear no name, but all begin alike. */
function isFetchFailure(event: Sentry.Event) {
  const { type, value } = firstException(event) ?? {};
  return type === 'FetchError' || Boolean(value?.startsWith('fetch failed: '));
}

/** What both reporting libraries are told when they start. */
export const reportingOptions = ({ dsn, release }: CrashReportsBuild) => ({
  dsn,
  release,
  tracesSampleRate: 0.3,
  beforeBreadcrumb: (breadcrumb: Sentry.Breadcrumb) => withoutSecrets(breadcrumb),
  beforeSend: (event: Sentry.ErrorEvent) => (isFetchFailure(event) ? null : withoutSecrets(event)),
  beforeSendTransaction: <Event extends Sentry.Event>(event: Event) => withoutSecrets(event),
});

/** Reports the text of each exception once more, as a plain error. */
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
