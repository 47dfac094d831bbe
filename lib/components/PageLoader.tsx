import { Spinner } from './Spinner';

/** Stands in for a screen while its code loads. */
export const PageLoader = () => <Spinner />;
