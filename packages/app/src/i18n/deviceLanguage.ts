/** The device's language with its region, such as "pt-BR". */
export const deviceLanguage = (): string => new Intl.DateTimeFormat().resolvedOptions().locale;
