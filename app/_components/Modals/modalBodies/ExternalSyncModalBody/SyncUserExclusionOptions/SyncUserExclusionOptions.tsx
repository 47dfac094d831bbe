import { faPlus, faSave } from '@fortawesome/free-solid-svg-icons';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUpdateExternalSyncUserExclusionOptions } from 'app/vantor/hooks/settings/mutations/useUpdateExternalSyncUserExclusionOptions';
import type {
  SyncUserExclusionOption as Rule,
  SyncSetting,
} from 'app/vantor/hooks/settings/query/ExternalSync';
import { Action, LeftAction } from '../../actions';
import { Footer, RowList } from '../rowList';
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
  const { rows, add, remove, update, isValid, isSaving, save } = useEditedRows({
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
    <>
      <RowList>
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
      {isValid && (
        <LeftAction
          secondary
          rightIcon={faPlus}
          text={translate('sync_exclusion_add')}
          onClick={() => add(blank)}
        />
      )}
      <Footer>
        <Action
          rightIcon={faSave}
          text={translate('save_text')}
          loading={isSaving}
          onClick={save}
        />
      </Footer>
    </>
  );
}
