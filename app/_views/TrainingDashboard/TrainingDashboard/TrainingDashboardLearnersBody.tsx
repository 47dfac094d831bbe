import ProfileFieldFilterModalBody from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/ProfileFieldFilterModalBody';
import { useTrainingDashboardContext } from './TrainingDashboardContext';

export default function TrainingDashboardLearnersBody() {
  const { selectedFields, searchValues, onFieldsChange, onSearchValuesChange } =
    useTrainingDashboardContext();
  return (
    <ProfileFieldFilterModalBody
      initialSelectedFields={selectedFields}
      initialSearchValues={searchValues}
      onFieldsChange={onFieldsChange}
      onSearchValuesChange={onSearchValuesChange}
    />
  );
}
