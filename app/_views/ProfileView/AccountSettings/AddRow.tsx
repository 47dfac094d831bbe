import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface AddRowProps {
  /** Without it there is no button. */
  buttonText?: ReactNode;
  onAdd: () => void;
  children: ReactNode;
}

/** A field with an add button beside it. */
export const AddRow = ({ buttonText, onAdd, children }: AddRowProps) => (
  <Row>
    <Field>{children}</Field>
    {buttonText && (
      <Add secondary width="auto" text={buttonText} rightIcon={faPlus} onClick={onAdd} />
    )}
  </Row>
);

const Row = styled.div`
  display: flex;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;

const Field = styled.div`
  flex: 1;
  min-width: 0;
`;

const Add = styled(Button)`
  flex: none;
  padding-left: 0.75rem;
`;
