/** An app's product is that of the store that listed it, and its id says so. */
export const usePageStoreId = (): string | undefined => undefined;
