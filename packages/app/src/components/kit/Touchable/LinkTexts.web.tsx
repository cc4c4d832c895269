/** A browser's screen reader finds the texts in the card itself. */
export { Fragment as LinkTexts } from 'react';
