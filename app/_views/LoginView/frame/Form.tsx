import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { type ComponentProps, type FormEvent, type ReactNode, useRef } from 'react';
import { useLoginContext } from '../LoginContext';

/** Reads a submitted field by its name. */
export type FieldReader = (name: string) => string;

interface FormProps {
  onSubmit: (field: FieldReader) => unknown;
  children: ReactNode;
}

/** A column of controls. It ignores a submit while the previous one is still running. */
export function Form({ onSubmit, children }: FormProps) {
  const isSubmitting = useRef(false);
  const submit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    const values = new FormData(event.currentTarget);
    try {
      await onSubmit((name) => String(values.get(name) ?? ''));
    } finally {
      isSubmitting.current = false;
    }
  };
  return <Column onSubmit={submit}>{children}</Column>;
}

type FieldProps = ComponentProps<typeof Input> & { hint: PhraseId };

/** A required input, with a phrase as its placeholder. */
export function Field({ hint, ...props }: FieldProps) {
  return <Input required placeholder={useTranslate({ id: hint })} {...props} />;
}

/** The user name that all sign-in forms share. */
export function UsernameField(props: FieldProps) {
  const { username, setUsername } = useLoginContext();
  return (
    <Field
      autoComplete="username"
      value={username}
      onChange={(event) => setUsername(event.target.value)}
      {...props}
    />
  );
}

export const NewPasswordField = (props: FieldProps) => (
  <Field type="password" autoComplete="new-password" {...props} />
);

interface SubmitButtonProps extends ComponentProps<typeof Button> {
  label: PhraseId;
  isSending: boolean;
}

/** Sends its form. While that is under way, it isn't `disabled`, or it would lose the focus. */
export const SubmitButton = ({ label, isSending, ...button }: SubmitButtonProps) => (
  <Button
    text={<Translate id={label} />}
    rightIcon={faChevronRight}
    aria-disabled={isSending}
    {...button}
  />
);

const Column = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  > a {
    margin-top: 0.5rem;
  }
`;
