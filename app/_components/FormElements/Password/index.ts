/*
 * Exports the password field as `withWrapper` returns it.
 */
import { withWrapper } from '../withWrapper';
import { Password as Field } from './Password';

export const Password = withWrapper(Field);
