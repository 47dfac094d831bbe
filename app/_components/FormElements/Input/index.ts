/*
 * Exports the text field as `withWrapper` returns it.
 */
import { withWrapper } from '../withWrapper';
import { Input as Field } from './Input';

export const Input = withWrapper(Field);
