/** The cookie with the slug of the store that the customer visited last. */
export const storeCookie = 'favorite_store';

export const forgetStore = `${storeCookie}=; max-age=0; path=/; SameSite=Lax; Secure`;
