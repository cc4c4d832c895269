import { Component, type PropsWithChildren } from 'react';
import { reportFailure } from '~/platform/crashReports/failures';

/** A block that fails while it is drawn is left out; the rest of the page stays. */
export class BlockBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    reportFailure(`[Home]: ${error}`);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
