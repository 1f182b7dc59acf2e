import { Component, type PropsWithChildren } from 'react';
import { ErrorUtility } from '@/core';

/** What a tenant has written in a way that can't be drawn is left out, and the rest of its page stays. */
export class WidgetBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    ErrorUtility.captureError(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
