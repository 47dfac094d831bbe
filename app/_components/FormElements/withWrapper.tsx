import { keyframes } from '@emotion/react';
import { styled } from 'lib/styling';
import { type ComponentType, type ReactNode, useId, useState } from 'react';
import { ErrorLine } from './ErrorLine';
import { FieldLabelContext } from './FieldLabelContext';
import { Label } from './Label';
import { MissingValue } from './MissingValue';

export interface FieldError {
  message: string;
}

/** Layout, label and error props of every wrapped control. */
export interface FormControlWrapperProps {
  label?: ReactNode;
  /** Marks the field. While it is empty, its form is not saved, and the field says why. */
  required?: boolean;
  /** Explains the field in a tooltip beside the label. */
  tooltipInfo?: ReactNode;
  /** Passes the label to the control instead of rendering it above. */
  inlineLabel?: boolean;
  padded?: boolean;
  fullWidth?: boolean;
  flexGrow?: boolean;
  marginTop?: boolean;
  /** Plays a grow animation on mount. */
  grow?: boolean;
  /** An error set by the parent; null clears the current one. */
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

/** The error to show: the control's own or `validationError`, whichever changed last. */
function useShownError(validationError: FieldError | null | undefined) {
  const [error, setError] = useState(validationError ?? null);
  const [prevError, setPrevError] = useState(validationError);
  if (prevError !== validationError) {
    setPrevError(validationError);
    if (validationError !== undefined) setError(validationError);
  }
  return [error, setError] as const;
}

/** Wraps a control with a label above, an error below, and common layout props. */
export function withWrapper<P extends object>(Control: ComponentType<P & ControlProps>) {
  return function FormControl({
    label,
    required = false,
    tooltipInfo,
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

    return (
      <Block
        className="input-wrapper"
        isGrowing={grow}
        style={{
          width: fullWidth ? '100%' : 'fit-content',
          flexGrow: flexGrow ? 1 : 'inherit',
          marginTop: marginTop ? '0.5rem' : undefined,
          marginBottom: padded ? '0.5rem' : undefined,
        }}
      >
        {isLabelAbove && (
          <LabelRow>
            <Label id={labelId} required={required} tooltipInfo={tooltipInfo}>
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
        {error?.message ? (
          <ErrorLine error={error} />
        ) : (
          required && 'value' in rest && <MissingValue value={rest.value} />
        )}
      </Block>
    );
  };
}

const growIn = keyframes`from { opacity: 0; scale: 0.75 0.56; }`;

const Block = styled('div', { shouldForwardProp: (name) => name !== 'isGrowing' })<{
  isGrowing: boolean;
}>`
  position: relative;
  animation: ${({ isGrowing }) => (isGrowing ? growIn : 'none')} 0.5s;
`;

const LabelRow = styled.div`
  margin-bottom: 0.25rem;
`;
