import Grow from '@mui/material/Grow';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { type ComponentType, type ReactNode, useId, useState } from 'react';
import { FieldLabelContext } from './FieldLabelContext';
import { Label } from './Label';

export interface FieldError {
  message: string;
}

/** What every wrapped control takes for its place, its label and its error. */
export interface FormControlWrapperProps {
  label?: ReactNode;
  required?: boolean;
  /** Hands the label to the control instead of drawing it above. */
  inlineLabel?: boolean;
  padded?: boolean;
  fullWidth?: boolean;
  flexGrow?: boolean;
  marginTop?: boolean;
  /** The block grows in when it is first drawn. */
  grow?: boolean;
  /** An error set by the screen; null takes the shown one away. */
  validationError?: FieldError | null;
}

/** What a control gets from its wrapper. */
export interface ControlProps {
  label?: ReactNode;
  required?: boolean;
  fullWidth?: boolean;
  /** Reports a problem with the value, or null once it is solved. */
  onError?: (error: FieldError | null) => void;
}

const GROW_DURATION = 500;

/** The control's own report or the screen's error: whichever changed last is shown. */
function useShownError(validationError: FieldError | null | undefined) {
  const [error, setError] = useState(validationError ?? null);
  const [given, setGiven] = useState(validationError);
  if (given !== validationError) {
    setGiven(validationError);
    if (validationError !== undefined) setError(validationError);
  }
  return [error, setError] as const;
}

/** Makes a control a form control: label above, error below, and one set of layout properties. */
export function withWrapper<P extends object>(Control: ComponentType<P & ControlProps>) {
  return function FormControl({
    label,
    required = false,
    inlineLabel = false,
    padded = false,
    fullWidth = true,
    flexGrow = false,
    marginTop = false,
    grow = false,
    validationError,
    ...rest
  }: Omit<P, keyof ControlProps> & FormControlWrapperProps) {
    const [error, handleError] = useShownError(validationError);
    const labelId = useId();
    const isLabelAbove = Boolean(label) && !inlineLabel;

    const block = (
      <Block
        className="input-wrapper"
        style={{
          width: fullWidth ? '100%' : 'fit-content',
          flexGrow: flexGrow ? 1 : 'inherit',
          marginTop: marginTop ? '0.5rem' : undefined,
          marginBottom: padded ? '0.5rem' : undefined,
        }}
      >
        {isLabelAbove && (
          <LabelRow>
            <Label id={labelId} required={required}>
              {label}
            </Label>
          </LabelRow>
        )}
        <FieldLabelContext value={isLabelAbove ? labelId : undefined}>
          <Control
            label={inlineLabel && label ? label : null}
            required={required}
            {...(rest as unknown as P)}
            fullWidth={fullWidth}
            onError={handleError}
          />
        </FieldLabelContext>
        {error?.message && <ErrorLine error={error} />}
      </Block>
    );
    if (!grow) return block;
    return (
      <Grow in appear timeout={GROW_DURATION}>
        {block}
      </Grow>
    );
  };
}

const Block = styled.div`
  position: relative;
`;

const LabelRow = styled.div`
  margin-bottom: 0.25rem;
`;

const ErrorLine = styled(ErrorBanner)`
  margin-top: 0.5rem;
  text-align: left;
`;
