import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { ErrorUtility } from './ErrorUtility';

type ErrorBoundaryProps = PropsWithChildren<{
  /** What stands there instead. `retry` draws the content afresh. */
  renderError: (retry: () => void) => ReactNode;
}>;

/** Keeps an error in what it draws from ending all around it, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    ErrorUtility.captureError(error);
  }

  override render() {
    const { renderError, children } = this.props;
    return this.state.hasFailed ? renderError(() => this.setState({ hasFailed: false })) : children;
  }
}
