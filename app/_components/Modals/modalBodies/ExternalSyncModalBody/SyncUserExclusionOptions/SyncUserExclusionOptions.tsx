import { faPlus, faSave } from '@fortawesome/free-solid-svg-icons';
import { useRows } from 'app/_helpers/hooks/useRows';
import { useUpdateExternalSyncUserExclusionOptions } from 'app/vantor/hooks/settings/mutations/useUpdateExternalSyncUserExclusionOptions';
import type { SyncUserExclusionOption as Rule } from 'app/vantor/hooks/settings/query/ExternalSync';
import { Action, LeftAction } from '../../actions';
import { Footer, RowList } from '../rowList';
import { useSaveRows } from '../useSaveRows';
import { SyncUserExclusionOption } from './SyncUserExclusionOption';

interface SyncUserExclusionOptionsProps {
  userExclusionOptions: readonly Rule[];
  syncSettingId: number;
  closeModal: () => void;
}

const blank: Rule = { type: '', matchType: '', rule: '' };

const isComplete = ({ type, matchType, rule }: Rule) => Boolean(type && matchType && rule);

/** Edits which directory users a sync leaves out. */
export function SyncUserExclusionOptions({
  userExclusionOptions,
  syncSettingId,
  closeModal,
}: SyncUserExclusionOptionsProps) {
  const { rows, add, remove, update } = useRows(userExclusionOptions);
  const { updateExternalSyncUserExclusionOptions, loading } =
    useUpdateExternalSyncUserExclusionOptions({ syncSettingId });
  const isValid = rows.every(isComplete);
  const save = useSaveRows({
    isValid,
    hint: [
      'Please make sure your user exclusion option is correct',
      '(type, matchType and rule cannot be empty)',
    ],
    send: () => updateExternalSyncUserExclusionOptions({ userExclusionOptions: rows }),
    success: 'Successfully updated user exclusion options',
    closeModal,
  });
  return (
    <>
      <RowList>
        {rows.map(({ key, ...row }) => (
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
          text="Add user exclusion option"
          onClick={() => add(blank)}
        />
      )}
      <Footer>
        <Action rightIcon={faSave} text="Save" loading={loading} onClick={save} />
      </Footer>
    </>
  );
}
