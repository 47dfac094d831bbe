import { faPlus, faSave } from '@fortawesome/free-solid-svg-icons';
import { useRedirectToProfileForm } from 'app/_components/ProfileAttributeDropdown/useRedirectToProfileForm';
import { useRows } from 'app/_helpers/hooks/useRows';
import { useUpdateExternalSyncUserAttributes } from 'app/vantor/hooks/settings/mutations/useUpdateExternalSyncUserAttributes';
import type { SyncUserAttribute as Mapping } from 'app/vantor/hooks/settings/query/ExternalSync';
import { T6 } from 'lib/styling';
import { Action, LeftAction } from '../../actions';
import { Footer, RowList } from '../rowList';
import { useSaveRows } from '../useSaveRows';
import { SyncUserAttribute } from './SyncUserAttribute';

interface SyncUserAttributesProps {
  userAttributes: readonly Mapping[];
  syncSettingId: number;
  syncSettingsName: string;
  closeModal: () => void;
}

const blank: Mapping = { profileFormKey: '', syncKey: '', required: false, custom: false };

/** Edits which directory attributes fill which profile fields. */
export function SyncUserAttributes({
  userAttributes,
  syncSettingId,
  syncSettingsName,
  closeModal,
}: SyncUserAttributesProps) {
  const { rows, add, remove, update } = useRows(userAttributes);
  const { updateExternalSyncUserAttributes, loading } = useUpdateExternalSyncUserAttributes({
    syncSettingId,
  });
  const { redirectToProfileForm } = useRedirectToProfileForm();
  const isValid = rows.every(({ profileFormKey, syncKey }) => profileFormKey && syncKey);
  const save = useSaveRows({
    isValid,
    hint: [
      'Please make sure your user attribute mapping is correct ',
      '(user profile attribute is not empty and sync key is not empty)',
    ],
    send: () => updateExternalSyncUserAttributes(rows),
    success: `Successfully updated user profile mappings for "${syncSettingsName}"`,
    closeModal,
  });
  return (
    <>
      <RowList>
        {rows.map(({ key, ...row }) => (
          <SyncUserAttribute
            key={key}
            userAttribute={row}
            suppressionList={rows.map(({ profileFormKey }) => profileFormKey)}
            onRemove={() => remove(key)}
            onUpdate={(changed) => update(key, changed)}
          />
        ))}
      </RowList>
      {isValid && (
        <LeftAction
          secondary
          rightIcon={faPlus}
          text="Add another mapping"
          onClick={() => add(blank)}
        />
      )}
      <Footer>
        {redirectToProfileForm && (
          <>
            <T6>Missing attribute ?</T6>
            <LeftAction secondary text="Update profile form" onClick={redirectToProfileForm} />
          </>
        )}
        <Action rightIcon={faSave} text="Save" loading={loading} onClick={save} />
      </Footer>
    </>
  );
}
