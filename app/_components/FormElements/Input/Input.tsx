import { styled, T4 } from 'lib/styling';
import type { ReactNode } from 'react';
import { useFieldLabel } from '../FieldLabelContext';
import type { ControlProps } from '../withWrapper';
import { TextField, type TextFieldProps } from './TextField';

export interface InputProps extends Omit<TextFieldProps, 'onError' | 'prefix'> {
  min?: number;
  max?: number;
  autoCapitalize?: string;
  autoCorrect?: string;
  spellCheck?: boolean;
  /** Drawn inside the field, right before its text. */
  leftAdornment?: ReactNode;
  /** Drawn before the field, outside it. */
  prefix?: ReactNode;
  /** "true" keeps password managers away. */
  lpIgnore?: string;
}

/** A one-line text field. It converts and checks nothing: screens get the text as it was typed. */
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
          'aria-labelledby': labelId,
        },
      }}
      {...rest}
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
    background: ${({ theme, color }) => theme.color.neutral[color === 'secondary' ? 700 : 100]};
    color: ${({ theme, color }) => theme.color.neutral[color === 'secondary' ? 300 : 600]};
    font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  }
  @media (hover: hover) {
    .MuiOutlinedInput-root:hover:not(.Mui-disabled) {
      background: ${({ theme, color }) => theme.color.neutral[color === 'secondary' ? 700 : 200]};
    }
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
  .Mui-focused {
    box-shadow: ${({ theme, color }) =>
      color === 'secondary' ? 'none' : `0 0 0 2px ${theme.color.primary}`};
  }
  .Mui-disabled {
    opacity: 0.5;
    user-select: none;
  }
`;
