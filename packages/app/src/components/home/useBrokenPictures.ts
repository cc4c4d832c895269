import { useState } from 'react';

/** The addresses whose pictures couldn't be had, and the way to note another. */
export function useBrokenPictures() {
  const [broken, setBroken] = useState<readonly string[]>([]);
  return {
    isShown: (path: string | null | undefined): path is string => Boolean(path) && !broken.includes(path!),
    noteBroken: (path: string) => setBroken((known) => [...known, path]),
  };
}
