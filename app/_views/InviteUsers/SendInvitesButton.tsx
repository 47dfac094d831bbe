import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { Button } from 'lib/ui';
import { useInviteUsersContext } from './InviteUsersContext';

export function SendInvitesButton() {
  const { hasValidEmails, sendInvites, isSending } = useInviteUsersContext();
  return (
    <Button
      text={<Translate id="send_invites" />}
      rightIcon={faChevronRight}
      disabled={isSending || !hasValidEmails}
      loading={isSending}
      onClick={sendInvites}
    />
  );
}
