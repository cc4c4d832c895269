import { Component, type PropsWithChildren } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { reportFailure } from '~/platform/crashReports/failures';

/** A screen that fails while it is drawn says so and can be tried again; the rest of the app stays. */
export class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    reportFailure(`[Screen]: ${error}`);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <NegativeScreen
        iconProps={{ icon: 'triangle-exclamation', size: '5xl' }}
        title="error.message"
        afterComponent={
          <Button mt="t5" onPress={() => this.setState({ hasFailed: false })}>
            error.try_again
          </Button>
        }
      />
    );
  }
}
