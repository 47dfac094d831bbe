import { ErrorBoundary } from 'lib/ui';
import HomeDetails from './HomeDetails';

/** The organisation's home page, beside the list while no post is open. */
export const DefaultHomeView = () => (
  <ErrorBoundary>
    <HomeDetails />
  </ErrorBoundary>
);
