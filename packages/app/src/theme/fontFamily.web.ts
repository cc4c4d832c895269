export const standIn = (file: string) => `${file}-soon`;

/** The browser draws with the stand-in until the file has come. */
export const fontFamily = (file: string) => `${file}, ${standIn(file)}, sans-serif`;
