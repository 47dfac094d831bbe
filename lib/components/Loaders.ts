/** What stands in for content that is on its way. */

export { PageLoader } from './PageLoader';
export { Skeleton } from './Skeleton';
export { Spinner } from './Spinner';
