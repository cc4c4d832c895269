/** The most that a customer can save. */
export const mostAddresses = 10;
