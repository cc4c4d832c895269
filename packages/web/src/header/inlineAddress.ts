/**
 * Joins the parts with commas; null, undefined or empty ones leave no gap.
 */
interface Address {
  street?: string | null;
  number?: string | null;
  neighborhood?: string | null;
}

export const inlineAddress = ({ street, number, neighborhood }: Address) =>
  [street, number, neighborhood].filter(Boolean).join(', ');
