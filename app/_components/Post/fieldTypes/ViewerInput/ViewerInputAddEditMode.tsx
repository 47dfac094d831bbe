import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import type { FieldProps } from '../FieldProps';
import type { ViewerInputValue } from './ViewerInputValue';

interface ViewerInputAddEditModeProps extends Pick<FieldProps, 'options' | 'onChange' | 'padded'> {
  value: ViewerInputValue;
}

/** The author's settings for a viewer input: its capacity and whether answers need approval. */
export function ViewerInputAddEditMode({
  options,
  value,
  onChange,
  padded,
}: ViewerInputAddEditModeProps) {
  const changeCapacity = (text: string) => {
    const capacity = Math.abs(Number.parseInt(text, 10));
    onChange({ ...value, max_responses: Number.isNaN(capacity) ? '' : capacity });
  };
  return (
    <>
      {Boolean(options?.max_response_label) && (
        <Input
          type="number"
          min={1}
          padded={padded}
          label={String(options?.max_response_label)}
          value={value.max_responses ?? ''}
          onChange={({ target }) => changeCapacity(target.value)}
          // Scrolling over a focused number input would change it.
          onWheel={({ currentTarget }) => currentTarget.querySelector('input')?.blur()}
        />
      )}
      {options?.require_approval === true && (
        <Checkbox
          inlineLabel
          padded={padded}
          label={String(options.require_approval_label ?? '')}
          checked={value.require_approval ?? false}
          onChange={({ target }) => onChange({ ...value, require_approval: target.checked })}
        />
      )}
    </>
  );
}
