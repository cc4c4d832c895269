import type { PropsWithChildren } from 'react';
import { ErrorBoundary } from 'react-error-boundary';
import { reportFailure } from '~/platform/crashReports/failures';

/** Leaves out a block that fails to render; the rest of the page stays. */
export const BlockBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary fallback={null} onError={(error) => reportFailure(`[Home]: ${error}`)}>
    {children}
  </ErrorBoundary>
);
