/** Loading indicators. */

export { PageLoader } from './PageLoader';
export { Skeleton } from './Skeleton';
export { Spinner } from './Spinner';
