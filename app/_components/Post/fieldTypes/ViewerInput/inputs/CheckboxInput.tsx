/*
 * Shows an answer as a ticked or unticked box and sends 1 or 0 when it is toggled. The label is
 * that of the option whose value strictly equals the answer, so there is none without a match.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import type { InputProps } from './InputProps';

const TICKED = 1;
const NOT_TICKED = 0;

/** A single checkbox whose label can depend on its state. */
export function CheckboxInput({ options, selectedValue, onClick }: InputProps) {
  // The text "0" is truthy and would tick the box without the second check.
  const isTicked = Boolean(selectedValue) && selectedValue !== String(NOT_TICKED);
  return (
    <Checkbox
      inlineLabel
      secondary={!isTicked}
      label={options.find(({ value }) => value === selectedValue)?.label}
      checked={isTicked}
      onChange={({ target }) => onClick(target.checked ? TICKED : NOT_TICKED)}
    />
  );
}
