/** In a wide browser window the page stands in the middle. */
export const widestContent = 1440;
