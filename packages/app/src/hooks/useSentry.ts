/*
 * Starts crash reporting from an effect and labels the reports with tags read from the build.
 * Without an address nothing starts.
 */
import { useEffect } from 'react';
import { crashReports } from '~/platform/crashReports';
import { metrics } from '~/platform/metrics';
import { readTag } from '~/platform/readTag';

const tag = (key: string) => readTag(key) ?? '';

function installedBuild(dsn: string) {
  const system = metrics.is_android ? 'ANDROID' : 'IOS';
  return {
    dsn,
    release: `v${tag(metrics.is_android ? 'APP_BUILD_CODE_ANDROID' : 'APP_VERSION_CODE_IOS')}`,
    tags: {
      app_name: tag('APP_NAME'),
      app_version: tag(`APP_VERSION_CODE_${system}`),
      app_bundle: tag(`APP_BUNDLE_ID_${system}`),
      app_build: tag(`APP_BUILD_CODE_${system}`),
    },
  };
}

/** Reports crashes while the calling component is mounted, if the build names an address for the reports. */
export function useSentry() {
  useEffect(() => {
    const dsn = readTag('SENTRY_DSN');
    if (!dsn) return;
    const starting = crashReports.start(installedBuild(dsn)).catch(console.warn);
    // Stopping waits for the start to settle, so an unmount in between still ends the reporting. A
    // failed start was caught above and leaves no `stop` to call.
    return () => void starting.then((stop) => stop?.());
  }, []);
}
