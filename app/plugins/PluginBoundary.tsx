import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { type ReactNode, Suspense } from 'react';

/** Wraps a plugin's lazy component. While it loads, or if it crashes, its host renders without it. */
export const PluginBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={() => null}>
    <Suspense>{children}</Suspense>
  </ErrorBoundary>
);
