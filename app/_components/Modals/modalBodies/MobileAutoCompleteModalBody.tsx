/*
 * Shows the multiple-choice picker in a dialog while its state stays with the picker that opened
 * it. The opener hands over a small store of its props; this body subscribes to it, passes the
 * props on and reports choices back through the opener's own callbacks. With a limit of one
 * option, the first choice closes the dialog, while with other limits a done button does.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons';
import type { MultipleAutoCompleteProps } from 'app/_components/FormElements/AutoComplete/AutoCompleteProps';
import MultipleAutoComplete from 'app/_components/FormElements/AutoComplete/MultipleAutoComplete';
import type { Shared } from 'app/_components/FormElements/AutoComplete/useShared';
import { useTranslate } from 'app/_translate';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { useSyncExternalStore } from 'react';
import { CloseButton } from '../CloseButton';
import { Action, Actions } from './actions';

export interface MobileAutoCompleteProps {
  /** The live props of the picker that opened this dialog. */
  picker: Shared<MultipleAutoCompleteProps>;
}

/** A full-screen picker for phones. */
export default function MobileAutoCompleteModalBody({
  picker,
  closeModal,
}: MobileAutoCompleteProps & { closeModal: () => void }) {
  // Re-renders when the opener's props change, so a value set through onStateChange comes back
  // here as new props. React needs get to return the same object until something has changed.
  const props = useSyncExternalStore(picker.subscribe, picker.get);
  const doneText = useTranslate({ id: 'done' });
  const isSingle = props.limitSelectOption === 1;
  const change = (entries: SearchEntity[]) => {
    // First, since the choice may open a dialog, and only the top one can be closed.
    if (isSingle) closeModal();
    props.onStateChange?.(entries);
    if (isSingle) props.onLeave?.();
  };
  // In the picker below, onStateChange comes after the spread props, so change replaces the
  // opener's handler and calls it itself.
  return (
    <Area>
      <CloseButton onClick={closeModal} />
      <Column>
        <MultipleAutoComplete {...props} padded={false} inMobileModal onStateChange={change} />
        {!isSingle && (
          <Actions>
            <Action text={doneText} rightIcon={faCheck} onClick={closeModal} />
          </Actions>
        )}
      </Column>
    </Area>
  );
}

const Area = styled.div`
  box-sizing: border-box;
  height: 100%;
  overflow: hidden auto;
`;

const Column = styled.div`
  width: 25rem;
  max-width: calc(100% - 2rem);
  margin: 2.5rem auto 10rem;
`;
