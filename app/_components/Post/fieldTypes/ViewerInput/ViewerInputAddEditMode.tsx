/*
 * Renders up to two settings, each only if the field's options ask for it. A change is reported as
 * a whole new value, copied from the current one so that the other setting survives. The capacity
 * keeps its own text, which lets a wrong entry stay visible while the parent only hears of whole
 * numbers from 1 up, or of an empty text.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import { useInputProblem } from 'app/_components/FormElements/useInputProblem';
import { useTranslate } from 'app/_translate';
import { useRef, useState } from 'react';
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
  return (
    <>
      {Boolean(options?.max_response_label) && (
        <Capacity
          padded={padded}
          label={String(options?.max_response_label)}
          value={value.max_responses}
          onChange={(max_responses) => onChange({ ...value, max_responses })}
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

interface CapacityProps {
  label: string;
  padded?: boolean;
  value: ViewerInputValue['max_responses'];
  /** Gets an empty text for no limit. */
  onChange: (value: number | '') => void;
}

/**
 * `value` only provides the first text; from then on the typed text is the source. A wrong entry
 * isn't reported, so the parent keeps the last one that was right.
 */
function Capacity({ value, onChange, ...field }: CapacityProps) {
  const [text, setText] = useState(String(value ?? ''));
  const [isWrong, setWrong] = useState(false);
  const input = useRef<HTMLInputElement>(null);
  const problem = useTranslate({ id: 'number_invalid', extraProps: { example: 12 } });
  const { leave, isWrong: isTold } = useInputProblem(isWrong ? problem : '', input);
  // Accepts an empty text, or digits of which at least one isn't zero. "12" passes and "007" is
  // reported as 7, while "0", "-3" and "1.5" are wrong.
  const change = ({ value: typed, validity }: HTMLInputElement) => {
    // The value of what is no number at all is empty.
    const isWhole = !validity.badInput && /^(0*[1-9]\d*)?$/.test(typed);
    setText(typed);
    setWrong(!isWhole);
    // An empty text is passed on as it is. `Number('')` would be 0, which `getCapacity` takes for
    // a limit with no seats left.
    if (isWhole) onChange(typed && Number(typed));
  };
  return (
    <Input
      {...field}
      type="number"
      min={1}
      inputRef={input}
      value={text}
      validationError={isTold ? { message: problem } : null}
      onChange={({ target }) => target instanceof HTMLInputElement && change(target)}
      onBlur={leave}
      // Scrolling over a focused number input would change it.
      onWheel={({ currentTarget }) => currentTarget.querySelector('input')?.blur()}
    />
  );
}
