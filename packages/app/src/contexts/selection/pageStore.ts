/** In the app the product's id is enough, because each store has its own ids. */
export const usePageStoreId = (): string | undefined => undefined;
