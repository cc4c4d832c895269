import type { AntiFraud } from './antiFraud';

/** Browsers aren't judged: their orders go without a session. */
export const antiFraud: AntiFraud = { watchDevice: () => () => {}, sessionId: async () => '' };
