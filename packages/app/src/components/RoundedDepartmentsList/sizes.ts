/** A picture in its frame, with the name under it. */
export const sizes = { frame: 60, height: 80, width: 78 } as const;
