import { Component, type ReactNode } from 'react';

import { crashReporter } from '@/platform/crashReporter';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Rendered in place of the children after an error. */
  renderFailure: (retry: () => void) => ReactNode;
  onFailure?: () => void;
}

/** Keeps an error while rendering its children from taking down the whole app. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    crashReporter.recordError(error, 'RENDERING FAILED');
    this.props.onFailure?.();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.renderFailure(() => this.setState({ hasFailed: false }));
  }
}
