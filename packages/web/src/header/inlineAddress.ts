interface Address {
  street?: string | null;
  number?: string | null;
  neighborhood?: string | null;
}

/** Writes the address in one line. Missing parts are left out. */
export const inlineAddress = ({ street, number, neighborhood }: Address) =>
  [street, number, neighborhood].filter(Boolean).join(', ');
