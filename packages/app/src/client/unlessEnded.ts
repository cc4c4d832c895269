/**
 * Makes a handler for a failed `refetch`. It ignores a query that ended before its answer came, because its screen has
 * gone or because it was sent again: that rejects too, but nothing has failed.
 */
export const unlessEnded =
  (onFailure: () => void) =>
  (error: unknown): void => {
    if (Object(error).name !== 'AbortError') onFailure();
  };
