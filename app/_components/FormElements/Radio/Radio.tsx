/*
 * Renders a list of options as native radio inputs, which leaves arrow keys and single choice to
 * the browser. With `value` the parent holds the choice and has to update it from `onChange`;
 * without it the inputs keep their own state, starting from `defaultValue`. Each option sits in a
 * `ShowHideWrapper` whose id is built from the option's value.
 */
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { styled } from 'lib/styling';
import { type ChangeEvent, type ReactNode, useId } from 'react';
import { useFieldLabel } from '../FieldLabelContext';
import type { ControlProps } from '../withWrapper';

interface RadioProps {
  /**
   * Values must be unique within the group, as they serve as React keys too.
   */
  options?: readonly { value: string; label: ReactNode }[];
  onChange?: (event: ChangeEvent<HTMLInputElement>, value: string) => void;
  defaultValue?: string;
  /**
   * Only `undefined` leaves the choice to the inputs. An empty string counts as a value and checks
   * no option, unless one has the empty value.
   */
  value?: string;
  name?: string;
  disabled?: boolean;
}

/** A radio group. Administrators can hide individual options. */
export function Radio({
  options = [],
  onChange = () => {},
  defaultValue = '',
  value: chosen,
  name,
  disabled,
}: RadioProps & ControlProps) {
  const labelId = useFieldLabel();
  // Browsers tie radios together by name, so two groups without one would otherwise share a single
  // choice.
  const ownName = useId();
  return (
    <Group role="radiogroup" aria-labelledby={labelId} className="form-control-root">
      {options.map(({ value, label }) => (
        <ShowHideWrapper key={value} id={`radio-option-${value}`} variant="inner">
          <Option>
            <Circle
              type="radio"
              name={name ?? ownName}
              value={value}
              disabled={disabled}
              onChange={(event) => onChange(event, value)}
              {...(chosen === undefined
                ? { defaultChecked: value === defaultValue }
                : { checked: value === chosen })}
            />
            {label}
          </Option>
        </ShowHideWrapper>
      ))}
    </Group>
  );
}

const Group = styled.div`
  width: 100%;
`;

/**
 * A `label` around the input, so a click on the text chooses the option too.
 */
const Option = styled.label`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  min-height: 2.5rem;
  padding: 0 0.5rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  font: bold 0.875rem / 1rem ${({ theme }) => theme.font.family};
  cursor: pointer;

  &:has(:disabled) {
    opacity: 0.7;
    cursor: default;
  }
`;

/**
 * `appearance: none` removes the browser's drawing. The dot is a gradient that is solid up to 50%
 * and clear from 55%, which softens its edge.
 */
const Circle = styled.input`
  appearance: none;
  flex: none;
  box-sizing: border-box;
  margin: 0;
  width: 1.25rem;
  height: 1.25rem;
  border: 2px solid currentColor;
  border-radius: 50%;
  color: inherit;
  cursor: inherit;

  &:checked {
    border-color: var(--accent);
    background: radial-gradient(var(--accent) 50%, transparent 55%);
    forced-color-adjust: none;
  }
  &:focus-visible {
    outline: 2px solid var(--accent);
    outline-offset: 2px;
  }
`;
