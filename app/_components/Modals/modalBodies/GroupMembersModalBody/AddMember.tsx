/*
 * Connects the add form of a group dialog to the two mutations that add users. The picks and the
 * save wrapper come from links, so link only decides which mutation to run: one picked user goes
 * with the details to display, several go as ids. Both loading flags drive the same button.
 */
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
  /** Reads the dialog's list again. */
  refetch: () => Promise<unknown>;
  isOpen: boolean;
  onOpen: () => void;
  closeModal: () => void;
}

/** A member who is added alone shows in the list at once, several once it has been read again. */
export function AddMember({ groupId, links, refetch, ...dialog }: AddMemberProps) {
  const { picked, setPicked, ids, save } = links;
  // Asked for without a search text, so that a filter in the dialog does not shorten the
  // suppression list. A member with id 5 becomes "user-5" there.
  const { data: members } = useGroupMembers({ groupId, searchValue: '' });
  // Hooks must run on every render, so the id falls back to 0 while nobody is picked.
  const [userId = 0] = ids;
  const one = useAddUserToGroup({ userId });
  const several = useAddUsersToGroup();

  const link = async () => {
    const [user] = picked;
    if (picked.length > 1 || !user) {
      await several.addUsersToGroup(groupId, ids);
      // Not awaited, so the save finishes without waiting for the list.
      void refetch();
      return;
    }
    // Object turns missing props into an empty object, which keeps the destructuring from
    // throwing. The name then falls back to the entry's label and the alias to an empty text.
    const { displayName, alias, avatarSrc } = Object(user.typeSpecificProps);
    await one.addUserToGroup(groupId, {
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
