import { createContext, useContext, type PropsWithChildren } from 'react';
import type { Container, Services } from './types';

const InjectionContext = createContext<Container | null>(null);

export const InjectionProvider = ({ container, children }: PropsWithChildren<{ container: Container }>) => (
  <InjectionContext value={container}>{children}</InjectionContext>
);

/** Returns a service from the nearest provider's container. Every caller gets the same instance. */
export function useInjection<Token extends keyof Services>(token: Token): Services[Token] {
  const container = useContext(InjectionContext);
  if (!container) throw new Error('container not informed to InjectionProvider');
  return container.resolve(token);
}
