import { faSync } from '@fortawesome/free-solid-svg-icons';
import { SwitchControl } from 'app/_components/FormElements/Checkbox';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDeleteExternalSync } from 'app/vantor/hooks/settings/mutations/useDeleteExternalSync';
import { useSetExternalSyncActive } from 'app/vantor/hooks/settings/mutations/useSetExternalSyncActive';
import { useSetExternalSyncInactive } from 'app/vantor/hooks/settings/mutations/useSetExternalSyncInactive';
import type { SyncSetting as Sync } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { ConnectionCard, DeleteIcon, EditIcon } from './ConnectionCard';

/** A directory sync. */
export function SyncSetting({ setting }: { setting: Sync }) {
  const { translate } = useTranslation();
  const { name, active, lastActivityTimestamp } = setting;
  const { isAppSupport } = useGetMyUserAdminLevel();
  const { deleteExternalSync } = useDeleteExternalSync({ syncSettingId: setting.id });
  const lastActivity = useFormatTimestamp(lastActivityTimestamp, 'MMM D, YYYY h:mm A');
  const { openModal } = useModal();
  return (
    <ConnectionCard
      icon={faSync}
      name={name}
      text={translate('sync_last_activity', { time: lastActivity || translate('sync_not_run') })}
      isInUse={active}
    >
      <EditIcon
        onClick={() => openModal(ModalType.externalSync, { noPadding: true }, { setting })}
      />
      {isAppSupport && (
        <>
          <DeleteIcon
            message={translate('sync_delete_question')}
            consequence={Boolean(lastActivityTimestamp) && translate('sync_delete_members')}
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
  const { translate } = useTranslation();
  const { setExternalSyncActive } = useSetExternalSyncActive({ syncSettingId });
  const { setExternalSyncInactive, loading } = useSetExternalSyncInactive({ syncSettingId });
  const { openModal } = useModal();
  const switchOn = () =>
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: <Translate id="enable_sync_warning_message" />,
        confirmButtonText: translate('sync_enable'),
        confirmAction: setExternalSyncActive,
      },
    );
  return (
    <SwitchControl
      relative
      aria-label={translate('active')}
      checked={active}
      loading={loading}
      onChange={() => (active ? setExternalSyncInactive() : switchOn())}
    />
  );
}
