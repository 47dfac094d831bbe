import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled, T6 } from 'lib/styling';

interface InviteComponentProps {
  owners: SearchEntity[];
  onOwnersChange: (owners: SearchEntity[]) => void;
  members: SearchEntity[];
  onMembersChange: (members: SearchEntity[]) => void;
  /** Ids that neither picker offers. */
  suppressionList?: readonly string[];
}

/** The pickers for a room's new owners and members: people, groups or email addresses. */
export function InviteComponent({
  owners,
  onOwnersChange,
  members,
  onMembersChange,
  suppressionList,
}: InviteComponentProps) {
  const picker = {
    type: SearchType.userAndGroup,
    multiple: true,
    allowPaste: true,
    allowCreateOption: true,
    padded: true,
    suppressionList,
  };
  return (
    <>
      <Blurb>
        <Translate id="room_creator_invite_blurb" />
      </Blurb>
      <AsyncSearchAutoComplete
        {...picker}
        label={<Translate id="owners" />}
        value={owners}
        onStateChange={onOwnersChange}
      />
      <AsyncSearchAutoComplete
        {...picker}
        label={<Translate id="members" />}
        value={members}
        onStateChange={onMembersChange}
      />
    </>
  );
}

const Blurb = styled(T6.withComponent('p'))`
  display: block;
  margin: 0 0.25rem 0.75rem;
  font-weight: 400;
`;
