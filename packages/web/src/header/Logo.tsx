import { useState, type ReactNode } from 'react';
import { tryLostAgain } from '~/components/kit/Image/loadWhenNear.web';

interface LogoProps {
  uri: string | null | undefined;
  /** Shown where there is no logo, or where it can't be loaded. */
  fallback: ReactNode;
}

export function Logo({ uri, fallback }: LogoProps) {
  const [lostUri, setLostUri] = useState<string>();
  if (!uri || uri === lostUri) return fallback;
  return <img ref={tryLostAgain} src={uri} alt="" onError={() => setLostUri(uri)} />;
}
