import type { screenshotIntegration } from '@sentry/react-native';
import { areSecretsOnScreen } from '~/utils/secretsOnScreen';
import { sendFailures } from './failures';
import { reportingOptions, reportTexts } from './reporting';
import type { CrashReports } from './types';

type Integration = ReturnType<typeof screenshotIntegration>;

/** Adds to a report what is on the screen, unless a password or a card is there. */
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
      // Its own options for these would let the native side add them, which knows of no secrets.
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
