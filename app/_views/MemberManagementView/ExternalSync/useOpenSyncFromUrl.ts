import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useHistory } from 'app/_helpers/history';
import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import type { SyncSetting } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useEffect, useRef } from 'react';

/** Opens the sync that the URL's `syncSettingId` names, once per navigation to such a URL. */
export function useOpenSyncFromUrl(syncs: SyncSetting[]) {
  const { key } = useHistory().location;
  const { syncSettingId } = useLocationSearchParams().search;
  const { openModal } = useModal();
  const openedFor = useRef<string>(undefined);
  const setting =
    typeof syncSettingId === 'string'
      ? syncs.find(({ id, deleted }) => !deleted && id === Number.parseInt(syncSettingId, 10))
      : undefined;
  useEffect(() => {
    if (!setting || openedFor.current === key) return;
    openedFor.current = key;
    openModal(ModalType.externalSync, { noPadding: true }, { setting });
  }, [setting, key, openModal]);
}
