import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { Translate } from 'app/_translate';
import { Base } from 'app/_views/RoomViews/DashbboardPages/Pages/Base';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { GroupsList } from './GroupsList';

/** Links groups to a room, whose members then are in the room. */
export default function RoomToGroup() {
  return (
    <Base
      padded
      type={DashboardPageType.roomToGroup}
      label={<Translate id="room_to_group" />}
      variant="large"
      minHeight="calc(100vh - 10rem)"
    >
      <Section>
        <GroupsList />
      </Section>
    </Base>
  );
}
