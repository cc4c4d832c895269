interface Address {
  street?: string | null;
  number?: string | null;
  neighborhood?: string | null;
}

/** In one line, without what the address doesn't say. */
export const inlineAddress = ({ street, number, neighborhood }: Address) =>
  [street, number, neighborhood].filter(Boolean).join(', ');
