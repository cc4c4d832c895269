/** A browser's screen reader reads the texts in the card itself. */
export { Fragment as LinkTexts } from 'react';
