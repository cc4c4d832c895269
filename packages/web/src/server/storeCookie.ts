/** Holds the slug of the store that the browser was at last. */
export const storeCookie = 'favorite_store';

export const forgetStore = `${storeCookie}=; max-age=0; path=/; SameSite=Lax; Secure`;
