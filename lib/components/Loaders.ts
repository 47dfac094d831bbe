/** Loading indicators. */

export { Skeleton } from './Skeleton';
export { Spinner } from './Spinner';
