import { styled, T6 } from 'lib/styling';
import { Action } from './Modals/modalBodies/actions';

interface NobodyYetProps {
  /** Says that nobody gets what the form describes. */
  message: string;
  /** Names the way to change that. */
  remedy: string;
  onChoose: () => void;
}

/** Stands above the Save of what may be stored without an audience, so that nobody waits for one. */
export function NobodyYet({ message, remedy, onChoose }: NobodyYetProps) {
  return (
    <Notice>
      {message}
      <Action tertiary text={remedy} onClick={onChoose} />
    </Notice>
  );
}

const Notice = styled(T6.withComponent('div'))`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0 0.75rem;
  justify-content: flex-end;
`;
