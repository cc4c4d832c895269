/** The storefront stays on the page, which shows what was saved. */
export const useAfterSaving = () => () => {};
