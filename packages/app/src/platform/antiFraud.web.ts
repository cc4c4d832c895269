import type { AntiFraud } from './antiFraud';

/** The service doesn't check browsers: their orders have no session id. */
export const antiFraud: AntiFraud = { watchDevice: () => () => {}, sessionId: async () => '' };
