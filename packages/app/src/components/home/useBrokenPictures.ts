import { useState } from 'react';

/** Remembers the pictures that couldn't be loaded, so that their banners can be left out. */
export function useBrokenPictures() {
  const [broken, setBroken] = useState<readonly string[]>([]);
  return {
    isShown: (path: string | null | undefined): path is string => Boolean(path) && !broken.includes(path!),
    noteBroken: (path: string) => setBroken((known) => [...known, path]),
  };
}
