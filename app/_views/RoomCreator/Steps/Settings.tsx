import { useStepCompleted } from 'app/_components/ActionWizard/ActionWizardContext';
import { AutoArchive } from 'app/_components/Room/Settings/AutoArchive';
import { OptionGroups, SettingsGroup } from 'app/_components/Room/Settings/OptionGroups';
import { PostListDashboard } from 'app/_components/Room/Settings/PostListDashboard';
import { useRoomCreatorContext } from '../RoomCreatorContext';
import { StepForm } from './layout';

export function Settings({ step }: { step: number }) {
  const context = useRoomCreatorContext();
  useStepCompleted(step, true);
  if (!context) return null;
  return (
    <StepForm>
      <OptionGroups context={context} />
      <SettingsGroup labelId="auto_archive_options">
        <AutoArchive context={context} />
      </SettingsGroup>
      <SettingsGroup labelId="pl_and_d_options">
        <PostListDashboard context={context} />
      </SettingsGroup>
    </StepForm>
  );
}
