import type { ComponentType, PropsWithChildren } from 'react';
import { ErrorBoundary, type FallbackProps } from 'react-error-boundary';
import { Button } from '~/components/kit/Button/Button';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { reportFailure } from '~/platform/crashReports/failures';

interface ScreenBoundaryProps extends PropsWithChildren {
  /** Where one place shows several screens, a new value draws the next one in spite of an error in the last. */
  screen?: unknown;
  Failure?: ComponentType<FallbackProps>;
}

/**
 * Catches errors in the rendering of a screen. The screen then shows a message and a button to try again, and the rest
 * of the app keeps working.
 */
export const ScreenBoundary = ({ screen, Failure = FailedScreen, children }: ScreenBoundaryProps) => (
  <ErrorBoundary
    FallbackComponent={Failure}
    resetKeys={[screen]}
    onError={(error) => reportFailure(`[Screen]: ${error}`)}
  >
    {children}
  </ErrorBoundary>
);

const FailedScreen = ({ resetErrorBoundary }: FallbackProps) => (
  <NegativeScreen
    iconProps={{ icon: 'triangle-exclamation', size: '5xl' }}
    title="error.message"
    afterComponent={
      <Button mt="t5" onPress={resetErrorBoundary}>
        error.try_again
      </Button>
    }
  />
);
