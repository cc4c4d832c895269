import type { PropsWithChildren } from 'react';
import { ErrorBoundary } from 'react-error-boundary';
import { reportFailure } from '~/platform/crashReports/failures';

/** Leaves a block out that throws an error while it renders; the rest of the page stays. */
export const BlockBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary fallback={null} onError={(error) => reportFailure(`[Home]: ${error}`)}>
    {children}
  </ErrorBoundary>
);
