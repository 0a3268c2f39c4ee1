import { Component, type ReactNode } from 'react';
import { createUIErrorReport } from '#/core/errors/reports';

type Props = {
  /** Rendered in place of the children that failed. `retry` renders them again. */
  fallback: (retry: () => void) => ReactNode;
  onError?: () => void;
  children: ReactNode;
};

/** Reports a render error of its children and shows the fallback instead. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  reported = new Set<string>();
  retry = () => this.setState({ failed: false });

  componentDidCatch(error: unknown, { componentStack }: { componentStack?: string | null }) {
    // A retry may fail in the same way.
    if (!this.reported.has(String(error))) createUIErrorReport(error, componentStack ?? '').catch(() => {});
    this.reported.add(String(error));
    this.props.onError?.();
  }

  render() {
    return this.state.failed ? this.props.fallback(this.retry) : this.props.children;
  }
}
