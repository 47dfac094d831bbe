import { useStepCompleted } from 'app/_components/ActionWizard/ActionWizardContext';
import { cleanSearchEntities } from 'app/_components/Room/cleanSearchEntities';
import { InviteComponent } from 'app/_components/Room/InviteComponent';
import { Translate } from 'app/_translate';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { Spinner } from 'lib/components/Spinner';
import { useRoomCreatorContext } from '../RoomCreatorContext';
import { StepForm } from './layout';

const idsOf = (entries: SearchEntity[]) => entries.map(({ id }) => id);

export function Invite({ step }: { step: number }) {
  const context = useRoomCreatorContext();
  useStepCompleted(step, true);
  if (!context) return null;

  const { state, dispatch, saveLoading } = context;
  const setOwners = (owners: SearchEntity[]) => {
    dispatch({ type: 'setOwners', owners });
    dispatch({ type: 'setMembers', members: cleanSearchEntities(state.members, idsOf(owners)) });
  };
  const setMembers = (members: SearchEntity[]) => {
    dispatch({ type: 'setMembers', members });
    dispatch({ type: 'setOwners', owners: cleanSearchEntities(state.owners, idsOf(members)) });
  };
  return (
    <StepForm>
      <InviteComponent
        owners={state.owners}
        onOwnersChange={setOwners}
        members={state.members}
        onMembersChange={setMembers}
      />
      {saveLoading && <Spinner isRelative size={40} text={<Translate id="creating_new_room" />} />}
    </StepForm>
  );
}
