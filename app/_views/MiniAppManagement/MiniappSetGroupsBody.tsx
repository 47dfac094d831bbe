/*
 * Edits which groups are attached to a mini app. The search field works on whole group entities,
 * since it has to show their names, and they are reduced to ids only when sent.
 */
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import { useSetMiniAppGroupPermissions } from 'app/vantor/hooks/miniApps/mutations/useSetMiniAppGroupPermissions';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import { DialogButtons } from './dialogParts';
import { resourcesOf } from './miniAppRecord';
import { type MiniAppDialogProps, useEditedMiniApp } from './useEditedMiniApp';

/**
 * Groups saved as an array or as an object keyed by id both arrive here as a list of entities.
 */
const fieldsOf = (app: MiniApp) => ({ groups: resourcesOf(app).groups });

/** Sets the groups whose members can open a mini app. */
export default function MiniappSetGroupsBody(props: MiniAppDialogProps) {
  const { setGroupPermissions } = useSetMiniAppGroupPermissions();
  const { fields, edit, isSaving, save } = useEditedMiniApp({
    ...props,
    name: 'groups',
    fieldsOf,
    // Sends the complete list, not the changes to it. Confirming is possible with no groups
    // chosen, which sends an empty list.
    send: (key, { groups }) => setGroupPermissions({ ...key, groupIds: groups.map(idOf) }),
  });
  return (
    <>
      <AsyncSearchAutoComplete
        multiple
        allowPaste
        type={SearchType.group}
        label={<Translate id="search_for_groups" />}
        value={fields.groups}
        onStateChange={(groups) => edit({ groups })}
      />
      <DialogButtons onClose={props.closeModal} loading={isSaving} onConfirm={save} />
    </>
  );
}
