import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { type ReactNode, Suspense } from 'react';

interface PluginBoundaryProps {
  /** Keeps the plugin's place while it loads. */
  standIn?: ReactNode;
  children: ReactNode;
}

/** Wraps a plugin's lazy component. If it crashes, its host renders without it. */
export const PluginBoundary = ({ standIn, children }: PluginBoundaryProps) => (
  <ErrorBoundary fallback={() => null}>
    <Suspense fallback={standIn}>{children}</Suspense>
  </ErrorBoundary>
);
