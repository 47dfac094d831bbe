import { Refusal } from 'app/_components/Refusal';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { Translate } from 'app/_translate';
import { Base } from 'app/_views/RoomViews/DashbboardPages/Pages/Base';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { isAccessRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { FilterCreate } from './FilterCreate';
import { useGroupMappingContext, withGroupMappingContextProvider } from './GroupMappingContext';
import { GroupsList } from './GroupsList';

/** Finds, creates and edits the organisation's groups. */
function GroupMapping() {
  const { pager } = useGroupMappingContext();
  if (isAccessRefused(pager.error)) return <Refusal />;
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
