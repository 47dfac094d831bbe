/*
 * Provides the address state and the input for dialogs that mail a report. The hook stores just
 * what the member typed and derives the shown address from it; the input holds no address of its
 * own, only the error to show. A dialog wires `email` and `setEmail` to the input and `confirm` to
 * its button.
 */
import { Input } from 'app/_components/FormElements/Input';
import { useInputProblem } from 'app/_components/FormElements/useInputProblem';
import type { FieldError } from 'app/_components/FormElements/withWrapper';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { useTranslation } from 'app/_translate/TranslationContext';
import { primaryAddress } from 'app/vantor/hooks/user/primaryAddress';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { type ComponentProps, useRef, useState } from 'react';

/**
 * The address that a report is mailed to: the member's own until they type another. `confirm` hands it
 * to `send`, unless it is none: then its field says so.
 */
export function useReportAddress<Sent>(send: (email: string) => Sent) {
  const { data: member } = useUser();
  const own = primaryAddress(member);
  // Undefined means untouched, so the member's own address still fills in if it loads late. A
  // field that was cleared holds an empty string, which `??` lets stand. Typing the own address
  // again does not count as unsaved.
  const [typed, setEmail] = useUnsavedState<string | undefined>(
    'report address',
    undefined,
    (typed) => typed !== undefined && typed !== own,
  );
  const finishInputs = useFinishInputs();
  const email = typed ?? own;
  // Spaces are trimmed here, not while typing. The result is whatever `send` returns, or undefined
  // when `finishInputs` stops it.
  const confirm = () => (finishInputs() ? send(email.trim()) : undefined);
  return { email, setEmail, confirm };
}

interface AddressInputProps extends ComponentProps<typeof Input> {
  value: string;
}

export function AddressInput({ value, placeholder, ...props }: AddressInputProps) {
  const { translate } = useTranslation();
  const input = useRef<HTMLInputElement>(null);
  const [error, setError] = useState<FieldError | null>(null);
  // Trimmed as in `confirm`, so spaces around a valid address raise no problem. An empty field is
  // not called incomplete.
  const isComplete = !value || isEmailAddress(value.trim());
  const { leave } = useInputProblem(
    isComplete ? '' : translate('email_incomplete'),
    input,
    setError,
  );
  return (
    <Input
      required
      inputRef={input}
      aria-label={placeholder}
      placeholder={placeholder}
      autoComplete="email"
      value={value}
      validationError={error}
      onBlur={leave}
      {...props}
    />
  );
}
