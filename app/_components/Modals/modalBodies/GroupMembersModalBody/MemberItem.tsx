import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { RemoveButton } from 'app/_components/Group/RemoveButton';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useRemoveUserFromGroup } from 'app/vantor/hooks/user/mutations/useRemoveUserFromGroup';
import { CutLine, EntryCard } from '../GroupDialog/dialogParts';

interface MemberItemProps {
  member: { id: number; displayName: string; alias: string; avatarSrc?: string | null };
  groupId: number;
  isReadOnly: boolean;
}

export function MemberItem({ member, groupId, isReadOnly }: MemberItemProps) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { removeUserFromGroup, loading } = useRemoveUserFromGroup({ userId: member.id, groupId });
  const name = member.displayName || member.alias;

  const remove = async () => {
    await removeUserFromGroup({ fromGroups: true });
    enqueueSnackbar(<Translate id="group_changes_message" />);
  };
  const confirm = () =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="alert" /> },
      {
        message: <Translate id="are_you_sure_you_want_to_delete_member_relationship" />,
        // The row shows the progress, so that several members can be removed at the same time.
        confirmAction: () => void remove(),
      },
    );
  return (
    <EntryCard
      picture={<UserAvatar user={member} />}
      lines={[
        <CutLine key="name" title={name}>
          {name}
        </CutLine>,
      ]}
      action={!isReadOnly && <RemoveButton name={name} loading={loading} onClick={confirm} />}
    />
  );
}
