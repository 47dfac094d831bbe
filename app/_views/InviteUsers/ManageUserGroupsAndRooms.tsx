import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchType } from 'app/types';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled, T5 } from 'lib/styling';
import { useInviteUsersContext } from './InviteUsersContext';

/** Leaves out the groups to which the inviter may not add people. */
const GROUP_FILTERS = { profile_groups: 1 };

/** What everybody who is invited joins. */
export function ManageUserGroupsAndRooms() {
  const { translate } = useTranslation();
  const { rooms, groups } = useInviteUsersContext();
  return (
    <Section>
      <Heading>
        <Translate id="invite_add_to" />
      </Heading>
      <ToggleContentView
        toggles={[
          {
            id: 'rooms',
            label: translate('invite_rooms'),
            badgeText: rooms.length || null,
            component: <InviteRooms />,
          },
          {
            id: 'groups',
            label: translate('invite_groups'),
            badgeText: groups.length || null,
            component: <InviteGroups />,
          },
        ]}
      />
    </Section>
  );
}

function InviteRooms() {
  const { translate } = useTranslation();
  const { rooms, setRooms } = useInviteUsersContext();
  const { isAppAdmin } = useGetMyUserAdminLevel();
  return (
    <AsyncSearchAutoComplete
      multiple
      type={isAppAdmin ? SearchType.room : SearchType.roomOwnerOf}
      aria-label={translate('invite_rooms')}
      value={rooms}
      onStateChange={setRooms}
    />
  );
}

function InviteGroups() {
  const { translate } = useTranslation();
  const { groups, setGroups } = useInviteUsersContext();
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.group}
      typeSpecificFilters={GROUP_FILTERS}
      aria-label={translate('invite_groups')}
      value={groups}
      onStateChange={setGroups}
    />
  );
}

const Section = styled.section`
  margin-top: 1rem;
`;

const Heading = styled(T5.withComponent('h3'))`
  margin: 0 0 0.5rem;
`;
