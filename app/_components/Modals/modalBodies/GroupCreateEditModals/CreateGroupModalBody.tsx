import { scrollHeight } from 'app/_components/Modals/scrollHeight';
import { GroupType } from 'app/types';
import type { Group } from 'app/vantor/hooks/groups/query/Group';
import { styled } from 'lib/styling';
import type { ComponentType } from 'react';
import { CancelAndSave } from './CancelAndSave';
import { GroupModalContextProvider, useGroupModalContext } from './GroupModalContext';
import { NameAndType } from './NameAndType';
import { SyncForm } from './SyncForm';
import { UserAttributesForm } from './UserAttributes/UserAttributesForm';

interface CreateGroupModalBodyProps {
  /** Missing for a new group. */
  group?: Group;
  closeModal: () => void;
}

/** Creates a group, or changes the name and settings of one. */
export default function CreateGroupModalBody({ group, closeModal }: CreateGroupModalBodyProps) {
  return (
    <GroupModalContextProvider group={group}>
      <Column>
        <CreateGroupModalContent />
        <CancelAndSave closeModal={closeModal} />
      </Column>
    </GroupModalContextProvider>
  );
}

const FormComponentMap: Partial<Record<GroupType, ComponentType>> = {
  [GroupType.sync]: SyncForm,
  [GroupType.userAttributes]: UserAttributesForm,
};

function CreateGroupModalContent() {
  const { state } = useGroupModalContext();
  const TypeForm = FormComponentMap[state.type];
  return (
    <Scroller>
      <NameAndType />
      {TypeForm && <TypeForm />}
    </Scroller>
  );
}

/** Keeps the buttons on screen, below the form. */
const Column = styled.div`
  display: flex;
  flex-direction: column;
  max-height: ${scrollHeight('10rem')};
`;

/** The padding makes room for the focus rings. */
const Scroller = styled.div`
  margin: -0.25rem;
  padding: 0.25rem;
  overflow-y: auto;
`;
