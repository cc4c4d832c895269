/**
 * Browsers have no push token, so login and logout get the empty one at once.
 */
export const pushToken = async () => '';
