import { faCog, faCubes, faFolder, faListUl, faPlus } from '@fortawesome/free-solid-svg-icons';
import { ActionWizard } from 'app/_components/ActionWizard/ActionWizard';
import type { WizardStep } from 'app/_components/ActionWizard/ActionWizardContext';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useRoomCreatorContext } from './RoomCreatorContext';
import { withRoomCreatorContext } from './RoomCreatorContextProvider';
import { Details } from './Steps/Details';
import { Folders } from './Steps/Folders';
import { Invite } from './Steps/Invite';
import { Settings } from './Steps/Settings';
import { Templates } from './Steps/Templates';

const steps: (Omit<WizardStep, 'title'> & { titleId: PhraseId })[] = [
  {
    id: 'templates',
    titleId: 'room_step_templates',
    icon: faCubes,
    component: <Templates step={0} />,
  },
  { id: 'details', titleId: 'room_step_details', icon: faListUl, component: <Details step={1} /> },
  { id: 'folders', titleId: 'room_step_folders', icon: faFolder, component: <Folders step={2} /> },
  { id: 'settings', titleId: 'room_step_settings', icon: faCog, component: <Settings step={3} /> },
  { id: 'invite', titleId: 'room_step_invite', icon: faPlus, component: <Invite step={4} /> },
];

interface RoomCreatorProps {
  currentStep?: number;
  onCancel: () => void;
}

/** The wizard that creates a room from a template, or as a copy of another. */
function RoomCreator({ currentStep, onCancel }: RoomCreatorProps) {
  const { translate } = useTranslation();
  const creator = useRoomCreatorContext();
  if (!creator) return null;
  return (
    <ActionWizard
      orderedSteps={steps.map(({ titleId, ...step }) => ({ ...step, title: translate(titleId) }))}
      currentStep={currentStep}
      onCancel={onCancel}
      onSave={creator.onSave}
    />
  );
}

export default withRoomCreatorContext(RoomCreator);
