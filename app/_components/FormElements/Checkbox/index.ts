/*
 * Wraps the bare checkbox in `withWrapper`; variants and switch pass through unchanged.
 */
import { withWrapper } from '../withWrapper';
import { Checkbox as Row } from './Checkbox';

export { CheckboxVariant } from './Checkbox';
export { SwitchControl } from './SwitchControl';
export const Checkbox = withWrapper(Row);
