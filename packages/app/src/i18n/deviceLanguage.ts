/** The language that the device is set to, with its region: "pt-BR". */
export const deviceLanguage = (): string => new Intl.DateTimeFormat().resolvedOptions().locale;
