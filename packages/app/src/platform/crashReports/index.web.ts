import { reportingOptions, reportTexts } from './reporting';
import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  async start(build) {
    const library = await import('@sentry/react');
    library.init(reportingOptions(build));
    library.setTags(build.tags);
    reportTexts(library);
    return () => void library.close();
  },
};
