/*
 * Puts the bare fieldset into `withWrapper` for callers to use.
 */
import { withWrapper } from '../withWrapper';
import { Container as Box } from './Container';

export const Container = withWrapper(Box);
