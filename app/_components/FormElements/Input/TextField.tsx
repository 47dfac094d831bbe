import FormControl from '@mui/material/FormControl';
import InputLabel, { type InputLabelProps } from '@mui/material/InputLabel';
import OutlinedInput, { type OutlinedInputProps } from '@mui/material/OutlinedInput';
import { type ComponentProps, useId } from 'react';

type HtmlInputProps = ComponentProps<'input'> & { 'data-lpignore'?: string };

export interface TextFieldProps extends Omit<OutlinedInputProps, 'slots' | 'slotProps' | 'size'> {
  /** Properties of the pieces; named as the kit's pickers hand them to a field. */
  slotProps?: {
    inputLabel?: InputLabelProps;
    input?: OutlinedInputProps;
    htmlInput?: HtmlInputProps;
  };
}

/**
 * The kit's small outlined text field, put together from its pieces: the ready-made one also carries
 * the drop-down list with its menu, which the sign-in screen would have to load for nothing.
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
