/** The page's greatest width; in wider windows it stands in the middle. */
export const widestContent = 1440;
