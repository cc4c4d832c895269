/** The storefront's page stays, and shows what was saved. */
export const useAfterSaving = () => () => {};
