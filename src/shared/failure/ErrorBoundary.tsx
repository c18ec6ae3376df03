import { Component, type ReactNode } from 'react';

import { crashReporter } from '@/platform/crashReporter';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** In the place of what could not be drawn. */
  renderFailure: (tryAgain: () => void) => ReactNode;
  onFailure?: () => void;
}

/** Keeps a failure of what it holds from taking the rest of the app away. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    crashReporter.recordError(error, 'DRAWING FAILED');
    this.props.onFailure?.();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.renderFailure(() => this.setState({ hasFailed: false }));
  }
}
