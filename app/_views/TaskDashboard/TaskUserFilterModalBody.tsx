import ProfileFieldFilterModalBody from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/ProfileFieldFilterModalBody';
import { useTaskDashboardContext } from './TaskDashboardContext';

/** Filters the team by profile fields. Open it from the dashboard's own dialog stack. */
export default function TaskUserFilterModalBody() {
  const { filter, set } = useTaskDashboardContext();
  return (
    <ProfileFieldFilterModalBody
      initialSelectedFields={filter.selectedFields}
      initialSearchValues={filter.searchValues}
      onFieldsChange={set.selectedFields}
      onSearchValuesChange={set.searchValues}
    />
  );
}
