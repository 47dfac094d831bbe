import { isDevelopmentHost } from 'lib/developmentHost';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { DEFAULT_MESSAGE, ErrorPage } from './ErrorPage';
import { FailureColumn, WideBanner } from './failureLayout';
import { isMissingScript, MissingScript } from './MissingScript';

interface ErrorBoundaryProps {
  /** Shows a full error page with reload and login buttons instead of a banner. */
  showReloadButton?: boolean;
  /** Lets the parent react when the children crash. */
  onError?: () => void;
  children: ReactNode;
}

type CaughtError = Pick<Error, 'name' | 'message' | 'stack'>;

interface ErrorBoundaryState {
  hasError: boolean;
  error: CaughtError;
}

const noError: CaughtError = { name: '', message: '', stack: '' };

/** Catches render errors and shows a fallback. It never resets: give it a `key` to remount it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false, error: noError };

  static getDerivedStateFromError(error: Error | null): ErrorBoundaryState {
    return { hasError: true, error: error ?? noError };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    console.error(error, componentStack);
    this.props.onError?.();
  }

  override render() {
    const { hasError, error } = this.state;
    if (!hasError) return this.props.children;
    if (isMissingScript(error) && !this.props.showReloadButton) return <MissingScript />;
    if (this.props.showReloadButton) {
      return <ErrorPage showIcon showReloadButton stack={error.stack} />;
    }
    return (
      <FailureColumn>
        <WideBanner>{isDevelopmentHost() ? error.stack : DEFAULT_MESSAGE}</WideBanner>
      </FailureColumn>
    );
  }
}
