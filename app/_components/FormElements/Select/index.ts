/*
 * Exports the select field wrapped with its label, error line and layout.
 */
import { withWrapper } from '../withWrapper';
import { Select as Field } from './Select';

export const Select = withWrapper(Field);
