import { faSync } from '@fortawesome/free-solid-svg-icons';
import { SwitchControl } from 'app/_components/FormElements/Checkbox';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Translate, useTranslate } from 'app/_translate';
import { useDeleteExternalSync } from 'app/vantor/hooks/settings/mutations/useDeleteExternalSync';
import { useSetExternalSyncActive } from 'app/vantor/hooks/settings/mutations/useSetExternalSyncActive';
import { useSetExternalSyncInactive } from 'app/vantor/hooks/settings/mutations/useSetExternalSyncInactive';
import type { SyncSetting as Sync } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { ConnectionCard, DeleteIcon, EditIcon } from './ConnectionCard';

/** A directory sync. */
export function SyncSetting({ setting }: { setting: Sync }) {
  const { name, active, lastActivityTimestamp } = setting;
  const { isAppSupport } = useGetMyUserAdminLevel();
  const { deleteExternalSync } = useDeleteExternalSync({ syncSettingId: setting.id });
  const lastActivity = useFormatTimestamp(lastActivityTimestamp, 'MMM D, YYYY h:mm A');
  const { openModal } = useModal();
  return (
    <ConnectionCard
      icon={faSync}
      name={name}
      text={`Last activity: ${lastActivity || '[DID NOT RUN YET]'}`}
      isInUse={active}
    >
      <EditIcon
        onClick={() => openModal(ModalType.externalSync, { noPadding: true }, { setting })}
      />
      {isAppSupport && (
        <>
          <DeleteIcon
            message="You are about to delete this Sync Settings. Are you sure?"
            onDelete={deleteExternalSync}
          />
          <ActiveSwitch syncSettingId={setting.id} active={active} />
        </>
      )}
    </ConnectionCard>
  );
}

/** Moves once the server has responded. Switching on needs a confirmation. */
function ActiveSwitch({ syncSettingId, active }: { syncSettingId: number; active: boolean }) {
  const { setExternalSyncActive } = useSetExternalSyncActive({ syncSettingId });
  const { setExternalSyncInactive, loading } = useSetExternalSyncInactive({ syncSettingId });
  const { openModal } = useModal();
  const switchOn = () =>
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: <Translate id="enable_sync_warning_message" />,
        confirmButtonText: 'Enable sync',
        confirmAction: setExternalSyncActive,
      },
    );
  return (
    <SwitchControl
      relative
      aria-label={useTranslate({ id: 'active' })}
      checked={active}
      loading={loading}
      onChange={() => (active ? setExternalSyncInactive() : switchOn())}
    />
  );
}
