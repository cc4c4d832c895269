let tell = () => {};

/** Settles once React has hydrated a page that the server rendered. */
export const whenHydrated = new Promise<void>((resolve) => {
  tell = resolve;
});

export const tellHydrated = () => tell();
