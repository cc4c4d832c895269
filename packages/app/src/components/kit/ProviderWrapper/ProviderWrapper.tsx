import { cloneElement, type ReactElement, type ReactNode } from 'react';

type ProviderWrapperProps = {
  /** Outermost first. */
  providers: readonly ReactElement<{ children?: ReactNode }>[];
  children?: ReactNode;
};

/** Nests the providers around the children, so that a long tree reads as a list. */
export const ProviderWrapper = ({ providers, children }: ProviderWrapperProps) =>
  providers.reduceRight<ReactNode>(
    (content, provider) => cloneElement(provider, undefined, content),
    children,
  );
