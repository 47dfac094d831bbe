import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { Translate } from 'app/_translate';
import { Base } from 'app/_views/RoomViews/DashbboardPages/Pages/Base';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { FilterCreate } from './FilterCreate';
import { withGroupMappingContextProvider } from './GroupMappingContext';
import { GroupsList } from './GroupsList';

/** Finds, creates and edits the organisation's groups. */
function GroupMapping() {
  return (
    <Base
      padded
      type={DashboardPageType.groupManagement}
      label={<Translate id="group_management" />}
      variant="large"
      minHeight="calc(100vh - 10rem)"
    >
      <Section>
        <FilterCreate />
        <GroupsList />
      </Section>
    </Base>
  );
}

export default withGroupMappingContextProvider(GroupMapping);
