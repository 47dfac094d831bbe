import { type PhraseId, Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import type { ComponentProps } from 'react';
import { useFieldMessage } from '../../useFieldMessage';
import { moveFocusByArrows } from '../toolbar/moveFocusByArrows';
import { ToolButton } from '../toolbar/ToolButton';

export function PopupForm({
  onSubmit,
  ...form
}: Omit<ComponentProps<'form'>, 'onSubmit'> & { onSubmit: () => void }) {
  return (
    <Form
      {...form}
      onSubmit={(event) => {
        event.preventDefault();
        onSubmit();
      }}
    />
  );
}

interface PopupFieldProps extends Omit<ComponentProps<'input'>, 'onChange'> {
  label: PhraseId;
  error?: PhraseId;
  onChange: (value: string) => void;
}

export const PopupField = ({ label, error, onChange, ...input }: PopupFieldProps) => (
  <div>
    <Field>
      <Translate id={label} />
      <input autoComplete="off" onChange={({ target }) => onChange(target.value)} {...input} />
    </Field>
    {error && <PopupError id={error} />}
  </div>
);

const PopupError = ({ id }: { id: PhraseId }) => (
  <p role="alert" {...useFieldMessage()}>
    <Translate id={id} />
  </p>
);

export const PopupList = (list: ComponentProps<'div'>) => (
  <List onKeyDown={(event) => moveFocusByArrows(event)} {...list} />
);

export const PopupButton = (button: ComponentProps<'button'>) => (
  <TextButton type="button" {...button} />
);

export const SubmitButton = ({ label }: { label: PhraseId }) => (
  <Submit type="submit">
    <Translate id={label} />
  </Submit>
);

export const PopupRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.25rem;
`;

export const PopupIconButton = styled(ToolButton)`
  && {
    color: ${white};
  }
  &&:is(:hover, [aria-pressed='true']) {
    background: ${neutral(500)};
  }
`;

const Form = styled.form`
  display: grid;
  gap: 0.5rem;
  width: 17rem;
  padding: 0.375rem;
`;

const Field = styled.label`
  display: grid;
  gap: 0.125rem;
  font-weight: 600;

  input {
    min-width: 0;
    padding: 0.375rem 0.5rem;
    border: 0;
    border-radius: 0.375rem;
    background: ${neutral(50)};
    color: ${neutral(600)};
    font: inherit;
  }
`;

const List = styled.div`
  display: grid;
`;

const TextButton = styled.button`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  padding: 0.375rem 0.625rem;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  font: inherit;
  cursor: pointer;

  &:is(:hover, [aria-pressed='true']) {
    background: ${neutral(500)};
  }
  &[aria-pressed='true'] {
    box-shadow: inset 0 0 0 1px currentColor;
  }
`;

const Submit = styled(TextButton)`
  margin-left: auto;
  padding-inline: 1rem;
  font-weight: bold;

  &&,
  &&:hover {
    background: ${({ theme }) => theme.color.primary};
    color: ${({ theme }) => theme.color.primaryText};
  }
`;
