/** The browser build has texts in one language, and is spared the loading of the browser's own formats. */
export const deviceLanguage = () => 'pt-BR';
