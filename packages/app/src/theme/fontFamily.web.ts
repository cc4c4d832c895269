export const standIn = (file: string) => `${file}-soon`;

/** Until the font file has loaded, the browser shows text in the stand-in font. */
export const fontFamily = (file: string) => `${file}, ${standIn(file)}, sans-serif`;
