import { faUserPlus } from '@fortawesome/free-solid-svg-icons';
import { KEEP_CLEAR } from 'app/_components/ToastNotifications/keepClear';
import { Translate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled, T4 } from 'lib/styling';
import { InviteUsersContextProvider, useInviteUsersContext } from './InviteUsersContext';
import { ManageInviteUsers } from './ManageInviteUsers';
import { ManageUserGroupsAndRooms } from './ManageUserGroupsAndRooms';
import { SendInvitesButton } from './SendInvitesButton';

/** The right drawer's form for inviting people by email address. */
export default function InviteUsers() {
  return (
    <InviteUsersContextProvider>
      <Column>
        <Header>
          <Icon icon={faUserPlus} />
          <Translate id="invite" />
        </Header>
        <Form />
        <Footer {...KEEP_CLEAR}>
          <SendInvitesButton />
        </Footer>
      </Column>
    </InviteUsersContextProvider>
  );
}

/** Locked while the invitation is being sent: later edits would be lost with the drawer. */
function Form() {
  const { hasValidEmails, isSending } = useInviteUsersContext();
  return (
    <Body inert={isSending}>
      <ManageInviteUsers />
      {hasValidEmails && <ManageUserGroupsAndRooms />}
    </Body>
  );
}

const BAR_HEIGHT = '3.5rem';

const Column = styled.div`
  display: flex;
  flex-direction: column;
  height: 100%;
`;

const Header = styled(T4.withComponent('h2'))`
  display: flex;
  flex: none;
  align-items: center;
  margin: 0;
  padding: 0 0.5rem;
  height: ${BAR_HEIGHT};
`;

const Body = styled.div`
  flex: 1;
  padding: 0.5rem 1rem 1rem;
  min-height: 0;
  overflow-y: auto;
`;

const Footer = styled.div`
  display: flex;
  flex: none;
  align-items: center;
  padding: 0 1rem;
  height: ${BAR_HEIGHT};
  border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;
