import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { ModalType } from 'app/_components/Modals/ModalType';
import { DownloadButton } from 'app/_components/SharedDashboardComponents/DownloadButton';
import { ProfileFilterButton } from 'app/_components/SharedDashboardComponents/InputWithProfileFilter';
import { KeywordInput } from 'app/_components/SharedDashboardComponents/KeywordInput';
import { Section } from 'app/_components/SharedDashboardComponents/Section';
import { Translate } from 'app/_translate';
import { FilterSelect, FilterSelects } from 'app/_views/Dashboards/FilterSelect';
import { StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { useMyTeamXLS } from 'app/vantor/hooks/dashboards/query/useTaskLists';
import { useTaskDashboardContext } from './TaskDashboardContext';
import { PriorityOptions, SortOptions, StatusOptions, showsTeamProgress } from './taskFilter';

/** The filters of the selected view. The others keep their values while they are hidden. */
export function Filters() {
  const { filter, set } = useTaskDashboardContext();
  const { getMyTeamXLS } = useMyTeamXLS();
  const isByMember = filter.taskToggleType === 'myTeamByMember';
  return (
    <Section hideMarginBottom>
      <StyledLabel label={<Translate id="tasks" />} />
      <KeywordInput
        placeholderId="find_tasks_in_this_list"
        onChange={set.searchValue}
        showClear={filter.searchValue !== ''}
        endAdornment={
          isByMember && (
            <ProfileFilterButton
              modalType={ModalType.taskUserFilter}
              selectedFieldsCount={filter.selectedFields.length}
            />
          )
        }
      />
      {isByMember ? (
        <DownloadButton textId="download" onRequest={(email) => getMyTeamXLS({ email })} />
      ) : (
        <FilterSelects>
          <FilterSelect
            label="status"
            options={StatusOptions}
            value={filter.status}
            onChange={set.status}
          />
          <FilterSelect
            label="priority"
            options={PriorityOptions}
            value={filter.priority}
            onChange={set.priority}
          />
          <FilterSelect
            label="order"
            options={SortOptions}
            value={filter.sort}
            onChange={set.sort}
          />
        </FilterSelects>
      )}
      {showsTeamProgress(filter.taskToggleType) && (
        <Checkbox
          inlineLabel
          marginTop
          label={<Translate id="only_display_my_team_progress" />}
          checked={filter.onlyMyTeam}
          onChange={() => set.onlyMyTeam(!filter.onlyMyTeam)}
        />
      )}
    </Section>
  );
}
