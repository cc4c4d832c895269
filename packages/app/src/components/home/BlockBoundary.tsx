import type { PropsWithChildren } from 'react';
import { ErrorBoundary } from 'react-error-boundary';
import { reportFailure } from '~/platform/crashReports/failures';

/** A block that fails while it is drawn is left out; the rest of the page stays. */
export const BlockBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary fallback={null} onError={(error) => reportFailure(`[Home]: ${error}`)}>
    {children}
  </ErrorBoundary>
);
