import { faExclamationTriangle } from '@fortawesome/free-solid-svg-icons';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { Translate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { errorFill } from 'lib/theme/readableOn';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { usePostContextState } from '../PostContext/PostContext';
import { shownErrors } from '../PostContext/useValidation';

/** Lets scrolling to the input start before it is highlighted. */
const FRAME_DELAY = 100;

/** The validation results that an input has scrolled for. Only the topmost input does. */
const scrolledFor = new WeakSet<object>();

interface ValidationWrapperProps {
  /** Matched against the `inputName` of validation errors. */
  inputName: string;
  children: ReactNode;
}

/** Highlights an input that has a validation error, until the user clicks or types in it. */
export function ValidationWrapper({ inputName, children }: ValidationWrapperProps) {
  const { validationErrors } = usePostContextState();
  const fieldError = validationErrors.find((error) => error.inputName === inputName);
  const [hasError, setHasError] = useState(Boolean(fieldError));
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!fieldError || !box.current) return;
    shownErrors.add(fieldError);
    if (!scrolledFor.has(validationErrors)) scrollIntoView(box.current);
    scrolledFor.add(validationErrors);
    const timer = setTimeout(() => setHasError(true), FRAME_DELAY);
    return () => clearTimeout(timer);
  }, [fieldError, validationErrors]);

  return (
    <Box
      ref={box}
      hasError={hasError}
      onClick={() => setHasError(false)}
      onInput={() => setHasError(false)}
    >
      {children}
      {hasError && (
        <Message role="alert">
          <Icon icon={faExclamationTriangle} />
          <T6>{fieldError?.message || <Translate id="field_incomplete" />}</T6>
        </Message>
      )}
    </Box>
  );
}

const Box = styled('div', { shouldForwardProp: (name) => name !== 'hasError' })<{
  hasError: boolean;
}>`
  position: relative;
  margin-bottom: ${({ hasError }) => (hasError ? '0.75rem' : 0)};

  ${({ hasError }) =>
    hasError &&
    `&::after {
      content: '';
      position: absolute;
      inset: -0.25rem;
      border: 2px solid var(--accent);
      border-radius: 0.375rem;
      pointer-events: none;
    }`}
`;

const Message = styled.div`
  display: flex;
  align-items: center;
  border-radius: 0.375rem;
  ${errorFill}
`;
