import { Component, type ErrorInfo, type ReactNode } from 'react';
import { ErrorBanner } from './ErrorBanner';
import { DEFAULT_MESSAGE, ErrorPage } from './ErrorPage';

interface ErrorBoundaryProps {
  showReloadButton?: boolean;
  children: ReactNode;
}

/** Catches what fails while drawing. It never resets: key it by what it shows. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { error: Error | null }> {
  override state = { error: null as Error | null };

  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    console.error(error, componentStack);
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    if (this.props.showReloadButton)
      return <ErrorPage showIcon showReloadButton stack={error.stack} />;
    return <ErrorBanner>{DEFAULT_MESSAGE}</ErrorBanner>;
  }
}
