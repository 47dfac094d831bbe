import { useRedirectToProfileForm } from 'app/_components/ProfileAttributeDropdown/useRedirectToProfileForm';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUpdateExternalSyncUserAttributes } from 'app/vantor/hooks/settings/mutations/useUpdateExternalSyncUserAttributes';
import type {
  SyncUserAttribute as Mapping,
  SyncSetting,
} from 'app/vantor/hooks/settings/query/ExternalSync';
import { T6 } from 'lib/styling';
import { LeftAction } from '../../actions';
import { RowList } from '../rowList';
import { type SyncTabProps, useEditedRows } from '../useEditedRows';
import { SyncUserAttribute } from './SyncUserAttribute';

const blank: Mapping = { profileFormKey: '', syncKey: '', required: false, custom: false };

const rowsOf = ({ userAttributes }: SyncSetting) => userAttributes;
const idOf = ({ profileFormKey }: Mapping) => profileFormKey;
const isComplete = ({ profileFormKey, syncKey }: Mapping) => Boolean(profileFormKey && syncKey);

/** Edits which directory attributes fill which profile fields. */
export function SyncUserAttributes({ sync, closeModal }: SyncTabProps) {
  const { translate } = useTranslation();
  const { updateExternalSyncUserAttributes } = useUpdateExternalSyncUserAttributes({
    syncSettingId: sync.id,
  });
  const { redirectToProfileForm } = useRedirectToProfileForm();
  const { rows, add, remove, update, ...list } = useEditedRows({
    name: 'user attributes',
    sync,
    rowsOf,
    idOf,
    isComplete,
    hint: [translate('sync_attributes_incomplete'), translate('sync_attributes_incomplete_detail')],
    send: updateExternalSyncUserAttributes,
    success: translate('sync_attributes_saved', { name: sync.name }),
    closeModal,
  });
  return (
    <RowList
      {...list}
      addText={translate('sync_attribute_add')}
      onAdd={() => add(blank)}
      aside={
        redirectToProfileForm && (
          <>
            <T6>{translate('sync_attribute_missing')}</T6>
            <LeftAction
              secondary
              text={translate('sync_profile_form')}
              onClick={redirectToProfileForm}
            />
          </>
        )
      }
    >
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
  );
}
