import { isDevelopmentHost } from 'lib/developmentHost';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { BrokenMessage, ErrorPage } from './ErrorPage';
import { FailureColumn, WideBanner } from './failureLayout';

interface ErrorBoundaryProps {
  /** Shows a full error page with reload and login buttons instead of a banner. */
  showReloadButton?: boolean;
  /** Lets the parent react when the children crash. */
  onError?: () => void;
  /** Replaces the banner; `reset` renders the children again. */
  fallback?: (reset: () => void, error: CaughtError) => ReactNode;
  /** Rendered above the failure, for children that would have had the page's heading. */
  heading?: ReactNode;
  /** The children are rendered again when this changes. */
  resetKey?: unknown;
  children: ReactNode;
}

type CaughtError = Pick<Error, 'name' | 'message' | 'stack'>;

interface ErrorBoundaryState {
  hasError: boolean;
  error: CaughtError;
}

const noError: CaughtError = { name: '', message: '', stack: '' };

/** Catches render errors and shows a fallback. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false, error: noError };

  static getDerivedStateFromError(error: Error | null): ErrorBoundaryState {
    return { hasError: true, error: error ?? noError };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    console.error(error, componentStack);
    this.props.onError?.();
  }

  override componentDidUpdate({ resetKey }: ErrorBoundaryProps, { hasError }: ErrorBoundaryState) {
    if (hasError && resetKey !== this.props.resetKey) this.reset();
  }

  private readonly reset = () => this.setState({ hasError: false, error: noError });

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <>
        {this.props.heading}
        {this.renderFailure()}
      </>
    );
  }

  private renderFailure() {
    const { error } = this.state;
    if (this.props.fallback) return this.props.fallback(this.reset, error);
    if (this.props.showReloadButton) {
      return <ErrorPage showIcon showReloadButton stack={error.stack} />;
    }
    return (
      <FailureColumn>
        <WideBanner>{isDevelopmentHost() ? error.stack : <BrokenMessage />}</WideBanner>
      </FailureColumn>
    );
  }
}
