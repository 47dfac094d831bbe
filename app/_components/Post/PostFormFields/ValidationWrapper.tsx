import { faExclamationTriangle } from '@fortawesome/free-solid-svg-icons';
import { useFieldMessage } from 'app/_components/FormElements/useFieldMessage';
import { PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { Translate } from 'app/_translate';
import type { ValidationError } from 'app/vantor/hooks/posts/formValueErrors';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { errorFill } from 'lib/theme/readableOn';
import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { usePostContextState } from '../PostContext/PostContext';
import { shownErrors } from '../PostContext/useValidation';
import { NEWS } from './showNews';

interface ValidationWrapperProps {
  /** Matched against the `inputName` of validation errors. */
  inputName: string;
  children: ReactNode;
}

/** Highlights an input that has a validation error, until the user clicks or types in it. */
export function ValidationWrapper({ inputName, children }: ValidationWrapperProps) {
  const { validationErrors, news } = usePostContextState();
  const fieldError = validationErrors.find((error) => error.inputName === inputName);
  const [seen, setSeen] = useState<ValidationError>();
  const hasError = fieldError !== undefined && fieldError !== seen;
  const inputs = use(PendingInputsContext);
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!fieldError || !box.current) return;
    shownErrors.add(fieldError);
    inputs?.show(box.current);
  }, [fieldError, inputs]);

  const message = useFieldMessage();
  const dismiss = () => setSeen(fieldError);
  return (
    <Box
      ref={box}
      hasError={hasError}
      onClick={dismiss}
      onInput={dismiss}
      {...(news?.taken.includes(inputName) && NEWS)}
    >
      {children}
      {hasError && (
        <Message role="alert" {...message}>
          <Icon icon={faExclamationTriangle} />
          <T6>{fieldError.message || <Translate id="field_incomplete" />}</T6>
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
