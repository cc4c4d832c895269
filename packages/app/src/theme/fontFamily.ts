/** The `fontFamily` for a font file. */
export const fontFamily = (file: string) => file;
