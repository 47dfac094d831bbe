import { useStepCompleted } from 'app/_components/ActionWizard/ActionWizardContext';
import { Details as DetailsSection } from 'app/_components/Room/Details/Details';
import { useRoomCreatorContext } from '../RoomCreatorContext';
import { StepForm } from './layout';

export function Details({ step }: { step: number }) {
  const context = useRoomCreatorContext();
  useStepCompleted(step, Boolean(context?.state.name.trim()));
  if (!context) return null;
  return (
    <StepForm>
      <DetailsSection context={context} />
    </StepForm>
  );
}
