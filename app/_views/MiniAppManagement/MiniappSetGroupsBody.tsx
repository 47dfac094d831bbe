import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import { useSetMiniAppGroupPermissions } from 'app/vantor/hooks/miniApps/mutations/useSetMiniAppGroupPermissions';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useState } from 'react';
import { DialogButtons } from './dialogParts';

interface MiniappSetGroupsBodyProps {
  savedGroups: SearchEntity[];
  accountId: number;
  miniAppId: number;
  /** Resolves to whether the dialog is done. */
  onSuccess: () => Promise<boolean>;
  closeModal: () => void;
}

/** Sets the groups whose members can open a mini app. */
export default function MiniappSetGroupsBody({
  savedGroups,
  accountId,
  miniAppId,
  onSuccess,
  closeModal,
}: MiniappSetGroupsBodyProps) {
  const [groups, setGroups] = useState(savedGroups);
  const { setGroupPermissions, loading } = useSetMiniAppGroupPermissions();
  const save = useSingleFlight(async () => {
    await setGroupPermissions({ accountId, miniAppId, groupIds: groups.map(idOf) });
    if (await onSuccess()) closeModal();
  });
  return (
    <>
      <AsyncSearchAutoComplete
        multiple
        allowPaste
        type={SearchType.group}
        label={<Translate id="search_for_groups" />}
        value={groups}
        onStateChange={setGroups}
      />
      <DialogButtons onClose={closeModal} loading={loading} onConfirm={save} />
    </>
  );
}
