/** By which of its two ways to the customer the retailer sells here: its configuration switches each on by itself. */
export const channel: 'app' | 'web' = 'app';
