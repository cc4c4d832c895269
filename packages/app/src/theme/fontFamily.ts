/** The family of a font file, as a style names it. */
export const fontFamily = (file: string) => file;
