import { createContext, use, useMemo, type PropsWithChildren } from 'react';
import type { Container, Services } from './types';

const InjectionContext = createContext<{ container: Container | null }>({ container: null });

export function InjectionProvider({
  container,
  children,
}: PropsWithChildren<{ container: Container | null }>) {
  const value = useMemo(() => ({ container }), [container]);
  return <InjectionContext.Provider value={value}>{children}</InjectionContext.Provider>;
}

/** The one instance of a service that the nearest provider's container holds. */
export function useInjection<Token extends keyof Services>(token: Token): Services[Token] {
  const { container } = use(InjectionContext);
  if (!container) throw new Error('container not informed to InjectionProvider');
  return container.resolve(token);
}
