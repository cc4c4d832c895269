import * as Store from 'expo-store-review';

/** The app store's own prompt for a review. Whether it really shows is the store's choice, and not told. */
export interface StoreReview {
  isAvailable(): Promise<boolean>;
  request(): Promise<void>;
}

export const storeReview: StoreReview = {
  isAvailable: () => Store.isAvailableAsync(),
  request: () => Store.requestReview(),
};
