import { faCopy, faPaperPlane } from '@fortawesome/free-regular-svg-icons';
import {
  faPlug,
  faSpinner,
  faSync,
  faTrashCan,
  faUserPen,
  faUsers,
} from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import type { ModalOptions } from 'app/_components/Modals/ModalOptions';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useMailedReport } from 'app/_components/Modals/useMailedReport';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDeleteGroup } from 'app/vantor/hooks/groups/mutations/useDeleteGroup';
import type { Group } from 'app/vantor/hooks/groups/query/Group';
import { useGroupReport } from 'app/vantor/hooks/groups/query/useGroupReport';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Glyph } from 'lib/components/Glyph';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { Button } from 'lib/ui';

interface GroupProps {
  group: Group;
}

/** What an administrator can do with a group. System groups are built in. */
export function FooterActions({ group }: GroupProps) {
  const { isSuperAdmin } = useGetMyUserAdminLevel();
  const isSystem = group.type === 'system';
  return (
    <>
      <Download group={group} />
      {group.type === 'sync' && isSuperAdmin && <RunSync group={group} />}
      {!isSystem && <UpdateGroupDetails group={group} />}
      <ViewUpdateRooms group={group} />
      <ViewUpdateMembers group={group} />
      <ViewPlugins group={group} />
      {!isSystem && <DeleteGroup group={group} />}
    </>
  );
}

interface ActionProps {
  labelId: PhraseId;
  icon: StyledIcon;
  onClick: () => void;
}

const ActionButton = ({ labelId, icon, onClick }: ActionProps) => (
  <Button
    tertiary
    withBorder
    padded
    rightIcon={icon}
    onClick={onClick}
    text={<Translate id={labelId} />}
  />
);

/** The frame of the group dialogs, which have a close button of their own. */
const frameOf = (titleId: PhraseId): ModalOptions => ({
  title: <Translate id={titleId} />,
  width: '25.5rem',
  permanent: 'form',
});

function Download({ group }: GroupProps) {
  const { openDownloadReport } = useMailedReport();
  const { getReport } = useGroupReport({ groupId: group.id });
  return (
    <ActionButton
      labelId="email_group_data"
      icon={faPaperPlane}
      onClick={() => openDownloadReport((email) => getReport({ email }))}
    />
  );
}

function RunSync({ group }: GroupProps) {
  const { openModal } = useModal();
  const open = () =>
    openModal(
      ModalType.groupSyncCheck,
      { title: <Translate id="run_sync" />, width: '420px' },
      { syncSettingId: group.syncSetting?.syncSettingId },
    );
  return <ActionButton labelId="run_sync" icon={faSync} onClick={open} />;
}

function UpdateGroupDetails({ group }: GroupProps) {
  const { openModal } = useModal();
  const open = () =>
    openModal(ModalType.createEditGroup, frameOf('update_group_details'), { group });
  return <ActionButton labelId="update_group_details" icon={faUserPen} onClick={open} />;
}

function ViewUpdateRooms({ group: { id: groupId } }: GroupProps) {
  const { openModal } = useModal();
  const open = () => openModal(ModalType.groupRooms, frameOf('rooms'), { groupId });
  return <ActionButton labelId="view_update_rooms" icon={faCopy} onClick={open} />;
}

/** Only a local group's members are picked by hand. */
function ViewUpdateMembers({ group: { id: groupId, type } }: GroupProps) {
  const { openModal } = useModal();
  const isReadOnly = type !== 'local';
  const open = () => openModal(ModalType.groupMembers, frameOf('members'), { groupId, isReadOnly });
  return (
    <ActionButton
      labelId={isReadOnly ? 'view_members' : 'view_update_members'}
      icon={faUsers}
      onClick={open}
    />
  );
}

function ViewPlugins({ group: { id: groupId, pluginCount } }: GroupProps) {
  const { openModal } = useModal();
  const open = () =>
    openModal(ModalType.groupPlugins, frameOf('plugins'), { groupId, pluginCount });
  return <ActionButton labelId="view_plugins" icon={faPlug} onClick={open} />;
}

function DeleteGroup({ group }: GroupProps) {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { deleteGroup, loading } = useDeleteGroup({ groupId: group.id });
  const confirm = () =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="delete_group" /> },
      {
        message: (
          <>
            <div>{translate('group_delete_question', { name: group.name })}</div>
            {Boolean(group.roomCount) && <div>{translate('group_delete_rooms')}</div>}
          </>
        ),
        confirmAction: async () => {
          await deleteGroup();
          enqueueSnackbar(<Translate id="group_changes_message" />);
        },
      },
    );
  return (
    <Button
      secondary
      padded
      style={{ paddingRight: 0 }}
      text={<Translate id="delete_group" />}
      rightIconComponent={<Glyph icon={loading ? faSpinner : faTrashCan} spin={loading} />}
      onClick={confirm}
    />
  );
}
