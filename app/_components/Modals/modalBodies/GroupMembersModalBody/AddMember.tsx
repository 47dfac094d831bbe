import type { PickedLinks } from 'app/_components/Group/usePickedLinks';
import { SearchType } from 'app/types';
import { useGroupMembers } from 'app/vantor/hooks/groups/query/useGroupMembers';
import { useAddUsersToGroup } from 'app/vantor/hooks/user/mutations/useAddUsersToGroup';
import { useAddUserToGroup } from 'app/vantor/hooks/user/mutations/useAddUserToGroup';
import { AddToGroup } from '../GroupDialog/AddToGroup';

interface AddMemberProps {
  groupId: number;
  links: PickedLinks;
  isReadOnly: boolean;
  isOpen: boolean;
  onOpen: () => void;
  closeModal: () => void;
}

/** A member who is added alone shows in the list at once, several after the next refresh. */
export function AddMember({ groupId, links, ...dialog }: AddMemberProps) {
  const { picked, setPicked, ids, save } = links;
  const { data: members } = useGroupMembers({ groupId, searchValue: '' });
  const [userId = 0] = ids;
  const one = useAddUserToGroup({ userId });
  const several = useAddUsersToGroup();

  const link = () => {
    const [user] = picked;
    if (picked.length > 1 || !user) return several.addUsersToGroup(groupId, ids);
    const { displayName, alias, avatarSrc } = Object(user.typeSpecificProps);
    return one.addUserToGroup(groupId, {
      id: userId,
      displayName: displayName ?? user.label,
      alias: alias ?? '',
      avatarSrc,
    });
  };
  return (
    <AddToGroup
      {...dialog}
      type={SearchType.user}
      addId="add_member"
      linkId="link_member_to_group"
      picked={picked}
      onPick={setPicked}
      suppressionList={members?.map(({ id }) => `user-${id}`)}
      isSaving={one.loading || several.loading}
      onSave={() => save(link)}
    />
  );
}
