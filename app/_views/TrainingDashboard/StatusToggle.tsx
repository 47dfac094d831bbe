import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/_translate';
import { TrainingStatusType } from 'app/vantor/hooks/dashboards/query/trainingQuery';

/** All, incomplete or complete. Starts on "all". */
export const StatusToggle = ({ onChange }: { onChange: (status: TrainingStatusType) => void }) => (
  <ToggleContentView
    toggles={Object.values(TrainingStatusType).map((id) => ({
      id,
      label: <Translate id={id} />,
      onClick: () => onChange(id),
    }))}
  />
);
