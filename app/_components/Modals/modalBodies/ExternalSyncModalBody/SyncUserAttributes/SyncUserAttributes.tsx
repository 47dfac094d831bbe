import { faPlus, faSave } from '@fortawesome/free-solid-svg-icons';
import { useRedirectToProfileForm } from 'app/_components/ProfileAttributeDropdown/useRedirectToProfileForm';
import { useUpdateExternalSyncUserAttributes } from 'app/vantor/hooks/settings/mutations/useUpdateExternalSyncUserAttributes';
import type {
  SyncUserAttribute as Mapping,
  SyncSetting,
} from 'app/vantor/hooks/settings/query/ExternalSync';
import { T6 } from 'lib/styling';
import { Action, LeftAction } from '../../actions';
import { Footer, RowList } from '../rowList';
import { type SyncTabProps, useEditedRows } from '../useEditedRows';
import { SyncUserAttribute } from './SyncUserAttribute';

const blank: Mapping = { profileFormKey: '', syncKey: '', required: false, custom: false };

const rowsOf = ({ userAttributes }: SyncSetting) => userAttributes;
const idOf = ({ profileFormKey }: Mapping) => profileFormKey;
const isComplete = ({ profileFormKey, syncKey }: Mapping) => Boolean(profileFormKey && syncKey);

/** Edits which directory attributes fill which profile fields. */
export function SyncUserAttributes({ sync, closeModal }: SyncTabProps) {
  const { updateExternalSyncUserAttributes } = useUpdateExternalSyncUserAttributes({
    syncSettingId: sync.id,
  });
  const { redirectToProfileForm } = useRedirectToProfileForm();
  const { rows, add, remove, update, isValid, isSaving, save } = useEditedRows({
    name: 'user attributes',
    sync,
    rowsOf,
    idOf,
    isComplete,
    hint: [
      'Please make sure your user attribute mapping is correct ',
      '(user profile attribute is not empty and sync key is not empty)',
    ],
    send: updateExternalSyncUserAttributes,
    success: `Successfully updated user profile mappings for "${sync.name}"`,
    closeModal,
  });
  return (
    <>
      <RowList>
        {rows.map(({ id: _, key, ...row }) => (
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
        <Action rightIcon={faSave} text="Save" loading={isSaving} onClick={save} />
      </Footer>
    </>
  );
}
