/*
 * Reports the review dialogue as unavailable, and a request does nothing.
 */
import type { StoreReview } from './storeReview';

export const storeReview: StoreReview = { isAvailable: async () => false, request: async () => {} };
