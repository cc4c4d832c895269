/** The language for maps, place search and speech recognition. */
export const currentLanguage = () => 'pt-BR';
