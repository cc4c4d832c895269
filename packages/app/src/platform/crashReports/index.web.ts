/*
 * Starts the browser's reporting library, which is loaded only when `start` runs, then connects
 * the text copies and `reportFailure` to it.
 */
import { sendFailures } from './failures';
import { reportingOptions, reportTexts } from './reporting';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  async start(build) {
    const library = await import('@sentry/react');
    library.init(reportingOptions(build));
    library.setTags(build.tags);
    reportTexts(library);
    sendFailures((text) => library.captureMessage(text));
    return () => void library.close();
  },
};
