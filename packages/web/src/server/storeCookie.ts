/** Holds the slug of the store that the browser was at last. */
export const storeCookie = 'favorite_store';

const attributes = 'path=/; SameSite=Lax; Secure';

/** For an hour. */
export const rememberStore = (slug: string) => `${storeCookie}=${slug}; max-age=3600; ${attributes}`;

export const forgetStore = `${storeCookie}=; max-age=0; ${attributes}`;
