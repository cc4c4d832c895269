/** The browser build only has Portuguese texts. A fixed value also saves the time to load the browser's `Intl` data. */
export const deviceLanguage = () => 'pt-BR';
