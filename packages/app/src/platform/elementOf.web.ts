/** In a browser, a view is an element of the page. */
export const elementOf = (view: object | null) => view as HTMLElement;
