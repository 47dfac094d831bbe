import { usePickedLinks } from 'app/_components/Group/usePickedLinks';
import { RefreshableList } from 'app/_components/InfiniteScroll/RefreshableList';
import { Translate } from 'app/_translate';
import { useGroupMembers } from 'app/vantor/hooks/groups/query/useGroupMembers';
import { useLiveGroups } from 'app/vantor/hooks/groups/useLiveGroups';
import { T6 } from 'lib/styling';
import { useState } from 'react';
import { GroupListFilter, ListBox } from '../GroupDialog/dialogParts';
import { AddMember } from './AddMember';
import { MemberItem } from './MemberItem';

interface GroupMembersProps {
  groupId: number;
  isReadOnly?: boolean;
  closeModal: () => void;
}

/** A group's members, whom administrators add and remove here if the group is a local one. */
export default function GroupMembersModalBody({
  groupId,
  isReadOnly = false,
  closeModal,
}: GroupMembersProps) {
  const [searchValue, setSearchValue] = useState('');
  const links = usePickedLinks(`new members of group ${groupId}`);
  const [isAdding, setIsAdding] = useState(links.picked.length > 0);
  const pager = useGroupMembers({ groupId, searchValue });
  useLiveGroups(pager);
  return (
    <>
      <GroupListFilter value={searchValue} onChange={setSearchValue} />
      <RefreshableList
        heading={
          <T6>
            <Translate id="smart_count_members" extraProps={{ smart_count: pager.total }} />
          </T6>
        }
        pager={pager}
        loadingId="loading_members"
        loadingMoreId="loading_more_members"
        emptyId="no_members_found"
        renderRows={(rows) => (
          <ListBox labelId="members" reservedHeight={isAdding ? 30 : 28}>
            {rows}
          </ListBox>
        )}
      >
        {(member) => <MemberItem member={member} groupId={groupId} isReadOnly={isReadOnly} />}
      </RefreshableList>
      <AddMember
        groupId={groupId}
        links={links}
        refetch={pager.refetch}
        isReadOnly={isReadOnly}
        isOpen={isAdding}
        onOpen={() => setIsAdding(true)}
        closeModal={closeModal}
      />
    </>
  );
}
