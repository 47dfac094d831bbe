import { faNetworkWired, faPlus, faSave } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useCloseWhenSaved } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUpdateExternalSyncSettings } from 'app/vantor/hooks/settings/mutations/useUpdateExternalSyncSettings';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { Action, LeftAction } from '../actions';
import { SettingsActions, SettingsPanel } from '../ConnectionSettings/layout';
import { AuthSeverDropdown } from './AuthSeverDropdown';
import { SourceForm } from './SourceForm';
import { withSettings } from './syncDraft';
import type { useEditedSync } from './useEditedSync';

interface SyncSettingsFormProps {
  connection: ReturnType<typeof useEditedSync>;
  closeModal: () => void;
}

/** Edits a sync's connection. What the form doesn't show is saved as it was. */
export function SyncSettingsForm({ connection, closeModal }: SyncSettingsFormProps) {
  const { translate } = useTranslation();
  const { sync, fields, edit } = connection;
  const { openModal } = useModal();
  const closeWhenSaved = useCloseWhenSaved(closeModal);
  const settings = fields.settings ?? {};
  const flag = (name: string) => ({
    name,
    inlineLabel: true,
    noBorder: true,
    checked: settings[name] === true,
    onChange: ({ target }: { target: HTMLInputElement }) =>
      edit((latest) => withSettings(latest, { [name]: target.checked })),
  });
  const submit = { connection, onSaved: closeWhenSaved };
  return (
    <>
      <SettingsPanel isNew={!sync}>
        <AuthSeverDropdown
          authServerId={fields.authServerId}
          setAuthServerId={(authServerId) => edit({ authServerId })}
        />
        <SourceForm {...connection} />
        <Checkbox
          {...flag('skipDeleteOrphanedLocalUsers')}
          label={<Translate id="skip_delete_orphaned_local_users" />}
        />
        <Checkbox
          {...flag('skipDeleteLocalUsersNoLongerOnRemote')}
          label={<Translate id="skip_delete_local_users_remote" />}
        />
      </SettingsPanel>
      <SettingsActions>
        <LeftAction
          secondary
          rightIcon={faNetworkWired}
          text={translate('sync_test')}
          onClick={() => openModal(ModalType.testSyncConnection, {}, { ...fields, settings })}
        />
        {sync && fields.settings ? (
          <SaveButton {...submit} syncSettingId={sync.id} />
        ) : (
          <CreateExternalSyncButton {...submit} />
        )}
      </SettingsActions>
    </>
  );
}

interface SubmitProps {
  connection: ReturnType<typeof useEditedSync>;
  onSaved: () => void;
}

function SaveButton({
  syncSettingId,
  connection: { save, isSaving },
  onSaved,
}: SubmitProps & { syncSettingId: number }) {
  const { updateExternalSyncSettings, error } = useUpdateExternalSyncSettings({ syncSettingId });
  const errorText = useErrorText();
  const submit = async () => {
    try {
      const isSaved = await save((_changes, { authServerId, settings }) =>
        updateExternalSyncSettings({ authServerId, settings: settings ?? {} }),
      );
      if (isSaved) onSaved();
    } catch (refusal) {
      markHandled(refusal);
    }
  };
  return (
    <>
      <Action
        rightIcon={faSave}
        text={<Translate id="save" />}
        loading={isSaving}
        onClick={submit}
      />
      {error && <Refusal>{errorText(error)}</Refusal>}
    </>
  );
}

function CreateExternalSyncButton({
  connection: { fields, save, isSaving, create },
  onSaved,
}: SubmitProps) {
  const errorText = useErrorText();
  const { translate } = useTranslation();
  const { enqueueError } = useErrorSnackbar();
  const submit = async () => {
    const { authServerId } = fields;
    if (authServerId === null) {
      enqueueError(translate('sync_needs_auth_server'));
      return;
    }
    try {
      const isSaved = await save((_changes, { type, settings }) =>
        create({ type, authServerId, settings: settings ?? {} }),
      );
      if (isSaved) onSaved();
    } catch (refusal) {
      markHandled(refusal);
      enqueueError(errorText(refusal));
    }
  };
  return (
    <Action
      rightIcon={faPlus}
      text={translate('sync_setting_create')}
      disabled={isSaving}
      onClick={submit}
    />
  );
}

/** Takes a line of its own below the buttons. */
const Refusal = styled(ErrorBanner)`
  flex: 1 0 100%;
  max-width: none;
  margin: 0;
`;
