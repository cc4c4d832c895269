let tell = () => {};

/** Settles once the browser has taken over a page that came drawn from the server. */
export const whenDrawn = new Promise<void>((resolve) => {
  tell = resolve;
});

export const tellDrawn = () => tell();
