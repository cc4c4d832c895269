/** The language that maps, place search and speech recognition are asked in. */
export const currentLanguage = () => 'pt-BR';
