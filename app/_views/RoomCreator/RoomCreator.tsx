import { faCog, faCubes, faFolder, faListUl, faPlus } from '@fortawesome/free-solid-svg-icons';
import { ActionWizard } from 'app/_components/ActionWizard/ActionWizard';
import type { WizardStep } from 'app/_components/ActionWizard/ActionWizardContext';
import { useRoomCreatorContext } from './RoomCreatorContext';
import { withRoomCreatorContext } from './RoomCreatorContextProvider';
import { Details } from './Steps/Details';
import { Folders } from './Steps/Folders';
import { Invite } from './Steps/Invite';
import { Settings } from './Steps/Settings';
import { Templates } from './Steps/Templates';

const orderedSteps: WizardStep[] = [
  { id: 'templates', title: 'Templates', icon: faCubes, component: <Templates step={0} /> },
  { id: 'details', title: 'Details', icon: faListUl, component: <Details step={1} /> },
  { id: 'folders', title: 'Folders', icon: faFolder, component: <Folders step={2} /> },
  { id: 'settings', title: 'Settings', icon: faCog, component: <Settings step={3} /> },
  { id: 'invite', title: 'Invite', icon: faPlus, component: <Invite step={4} /> },
];

interface RoomCreatorProps {
  currentStep?: number;
  onCancel: () => void;
}

/** The wizard that creates a room from a template, or as a copy of another. */
function RoomCreator({ currentStep, onCancel }: RoomCreatorProps) {
  const creator = useRoomCreatorContext();
  if (!creator) return null;
  return (
    <ActionWizard
      orderedSteps={orderedSteps}
      currentStep={currentStep}
      onCancel={onCancel}
      onSave={creator.onSave}
      isSaving={creator.saveLoading}
    />
  );
}

export default withRoomCreatorContext(RoomCreator);
