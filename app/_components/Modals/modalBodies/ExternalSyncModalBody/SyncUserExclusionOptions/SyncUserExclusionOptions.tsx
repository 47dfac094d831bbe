import { useTranslation } from 'app/_translate/TranslationContext';
import { useUpdateExternalSyncUserExclusionOptions } from 'app/vantor/hooks/settings/mutations/useUpdateExternalSyncUserExclusionOptions';
import type {
  SyncUserExclusionOption as Rule,
  SyncSetting,
} from 'app/vantor/hooks/settings/query/ExternalSync';
import { RowList } from '../rowList';
import { type SyncTabProps, useEditedRows } from '../useEditedRows';
import { SyncUserExclusionOption } from './SyncUserExclusionOption';

const blank: Rule = { type: '', matchType: '', rule: '' };

const rowsOf = ({ userExclusionOptions }: SyncSetting) => userExclusionOptions;
const idOf = ({ type, matchType, rule }: Rule) => JSON.stringify([type, matchType, rule]);
const isComplete = ({ type, matchType, rule }: Rule) => Boolean(type && matchType && rule);

/** Edits which directory users a sync leaves out. */
export function SyncUserExclusionOptions({ sync, closeModal }: SyncTabProps) {
  const { translate } = useTranslation();
  const { updateExternalSyncUserExclusionOptions } = useUpdateExternalSyncUserExclusionOptions({
    syncSettingId: sync.id,
  });
  const { rows, add, remove, update, ...list } = useEditedRows({
    name: 'user exclusion options',
    sync,
    rowsOf,
    idOf,
    isComplete,
    hint: [translate('sync_exclusions_incomplete'), translate('sync_exclusions_incomplete_detail')],
    send: (userExclusionOptions) =>
      updateExternalSyncUserExclusionOptions({ userExclusionOptions }),
    success: translate('sync_exclusions_saved'),
    closeModal,
  });
  return (
    <RowList {...list} addText={translate('sync_exclusion_add')} onAdd={() => add(blank)}>
      {rows.map(({ id: _, key, ...row }) => (
        <SyncUserExclusionOption
          key={key}
          option={row}
          isInvalid={!isComplete(row)}
          onRemove={() => remove(key)}
          onUpdate={(changed) => update(key, changed)}
        />
      ))}
    </RowList>
  );
}
