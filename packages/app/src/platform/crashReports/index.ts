import type { screenshotIntegration } from '@sentry/react-native';
import { areSecretsOnScreen } from '~/utils/secretsOnScreen';
import { sendFailures } from './failures';
import { reportingOptions, reportTexts } from './reporting';
import type { CrashReports } from './types';

type Integration = ReturnType<typeof screenshotIntegration>;

/** Attaches the screen to a report, unless a password or a card is on it. */
const unlessSecret = ({ name, processEvent }: Integration): Integration => ({
  name,
  processEvent: (event, hint, client) =>
    areSecretsOnScreen() || !processEvent ? event : processEvent(event, hint, client),
});

export const crashReports: CrashReports = {
  async start(build) {
    const library = await import('@sentry/react-native');
    library.init({
      ...reportingOptions(build),
      attachThreads: true,
      // Not with the options `attachScreenshot` and `attachViewHierarchy`: the native side would then attach the screen
      // without a look at its secrets.
      integrations: (defaults) => [
        ...defaults,
        unlessSecret(library.screenshotIntegration()),
        unlessSecret(library.viewHierarchyIntegration()),
      ],
    });
    library.setTags(build.tags);
    reportTexts(library);
    sendFailures((text) => library.captureMessage(text));
    return () => void library.close();
  },
};
