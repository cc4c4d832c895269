import * as Store from 'expo-store-review';

/** The app store's own dialogue for a review. The store decides whether it appears, and doesn't say. */
export interface StoreReview {
  isAvailable(): Promise<boolean>;
  request(): Promise<void>;
}

export const storeReview: StoreReview = {
  isAvailable: () => Store.isAvailableAsync(),
  request: () => Store.requestReview(),
};
