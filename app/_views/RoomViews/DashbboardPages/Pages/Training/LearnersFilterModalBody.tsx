import ProfileFieldFilterModalBody from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/ProfileFieldFilterModalBody';
import { useTrainingContext } from './TrainingContext';

export default function LearnersFilterModalBody() {
  const { selectedFields, searchValues, onFieldsChange, onSearchValuesChange } =
    useTrainingContext();
  return (
    <ProfileFieldFilterModalBody
      initialSelectedFields={selectedFields}
      initialSearchValues={searchValues}
      onFieldsChange={onFieldsChange}
      onSearchValuesChange={onSearchValuesChange}
    />
  );
}
