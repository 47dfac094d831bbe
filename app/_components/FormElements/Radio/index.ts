/*
 * Exports the radio group wrapped as a form field.
 */
import { withWrapper } from '../withWrapper';
import { Radio as Group } from './Radio';

export const Radio = withWrapper(Group);
