/**
 * Holds the one name that registration and browser start share.
 */
export const AppManifest = { name: 'mobile', displayName: 'mobile' };
