import FormControl from '@mui/material/FormControl';
import InputLabel, { type InputLabelProps } from '@mui/material/InputLabel';
import OutlinedInput, { type OutlinedInputProps } from '@mui/material/OutlinedInput';
import { type ComponentProps, useId } from 'react';

type HtmlInputProps = ComponentProps<'input'> & { 'data-lpignore'?: string };

export interface TextFieldProps extends Omit<OutlinedInputProps, 'slots' | 'slotProps' | 'size'> {
  /** Props for the inner components, named as MUI's pickers pass them to a text field. */
  slotProps?: {
    inputLabel?: InputLabelProps;
    input?: OutlinedInputProps;
    htmlInput?: HtmlInputProps;
  };
}

/**
 * A small outlined text field composed from MUI's parts. MUI's own TextField also imports Select
 * and Menu, which would bloat the sign-in bundle.
 */
export function TextField(props: TextFieldProps) {
  const { className, label, color, disabled, error, required, fullWidth, slotProps, ...rest } =
    props;
  const ownId = useId();
  const id = props.id ?? ownId;
  return (
    <FormControl
      size="small"
      className={className}
      color={color}
      disabled={disabled}
      error={error}
      required={required}
      fullWidth={fullWidth}
    >
      {label && (
        <InputLabel htmlFor={id} {...slotProps?.inputLabel}>
          {label}
        </InputLabel>
      )}
      <OutlinedInput
        label={label}
        {...rest}
        id={id}
        {...slotProps?.input}
        slotProps={{ input: slotProps?.htmlInput }}
      />
    </FormControl>
  );
}
