import { styled, T4, type Theme } from 'lib/styling';
import type { Shade } from 'lib/theme/theme';
import type { AriaAttributes, AriaRole, ReactNode } from 'react';
import { useFieldLabel } from '../FieldLabelContext';
import type { ControlProps } from '../withWrapper';
import { TextField, type TextFieldProps } from './TextField';

export interface InputProps extends Omit<TextFieldProps, 'onError' | 'prefix'> {
  min?: number;
  max?: number;
  autoCapitalize?: string;
  autoCorrect?: string;
  spellCheck?: boolean;
  /** Rendered inside the field, before its text. */
  leftAdornment?: ReactNode;
  /** Rendered outside the field, before it. */
  prefix?: ReactNode;
  /** "true" tells password managers to ignore the field. */
  lpIgnore?: string;
  /** Set on the input element itself, for a field that controls a list. */
  inputAria?: AriaAttributes & { role: AriaRole };
}

/** A single-line text field. It does no parsing or validation. */
export function Input({
  min,
  max,
  autoCapitalize = 'off',
  autoCorrect = 'off',
  spellCheck = false,
  autoComplete = 'off',
  leftAdornment,
  prefix,
  lpIgnore,
  inputAria,
  onBlur,
  'aria-label': ariaLabel,
  onError: _,
  ...rest
}: InputProps & ControlProps) {
  const labelId = useFieldLabel();
  const field = (
    <Field
      slotProps={{
        input: { startAdornment: leftAdornment },
        htmlInput: {
          min,
          max,
          autoCapitalize,
          autoCorrect,
          spellCheck,
          autoComplete,
          'data-lpignore': lpIgnore,
          'aria-label': ariaLabel,
          'aria-labelledby': labelId,
          ...inputAria,
        },
      }}
      {...rest}
      onBlur={(event) => {
        // Who only looks at another tab or window hasn't left the field.
        if (event.target !== document.activeElement) onBlur?.(event);
      }}
    />
  );
  if (!prefix) return field;
  return (
    <Row>
      <Prefix>{prefix}</Prefix>
      {field}
    </Row>
  );
}

interface Look {
  theme: Theme;
  color?: string;
}

/** Dark areas, such as the sidebar, take their own colours. */
const isForDarkArea = ({ color }: Look) => color === 'secondary';
const text = (look: Look) => look.theme.color.neutral[isForDarkArea(look) ? 300 : 600];
const fill = (shade: Shade) => (look: Look) =>
  look.theme.color.neutral[isForDarkArea(look) ? 700 : shade];

const Row = styled.div`
  display: flex;
  flex: 1;
  align-items: center;
`;

const Prefix = styled(T4)`
  margin-right: 0.5rem;
`;

const Field = styled(TextField)`
  .MuiOutlinedInput-root {
    padding-left: 0.5rem;
    border-radius: 0.375rem;
    box-shadow: ${({ theme }) => theme.shadow.inner};
    background: ${fill(100)};
    color: ${text};
    font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  }
  @media (hover: hover) {
    .MuiOutlinedInput-root:hover:not(.Mui-disabled) {
      background: ${fill(200)};
    }
  }
  .MuiOutlinedInput-root.Mui-focused {
    box-shadow: 0 0 0 2px ${(look) => (isForDarkArea(look) ? 'currentColor' : 'var(--accent)')};
  }
  .MuiOutlinedInput-root.Mui-disabled {
    opacity: 0.5;
    color: ${text};
    user-select: none;
  }
  .MuiOutlinedInput-input.Mui-disabled {
    -webkit-text-fill-color: currentColor;
  }
  .MuiOutlinedInput-input {
    height: 1.25rem;
    padding: 0.625rem 0.5rem 0.625rem 0;
    &::placeholder {
      opacity: 0.8;
    }
  }
  .MuiOutlinedInput-notchedOutline {
    border: 0;
  }
  && .MuiInputLabel-root {
    color: ${text};
  }
`;
