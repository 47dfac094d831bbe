import { faNetworkWired, faPlus, faSave } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { errorMessage } from 'app/_helpers/errorMessage';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useCreateExternalSync } from 'app/vantor/hooks/settings/mutations/useCreateExternalSync';
import { useUpdateExternalSyncSettings } from 'app/vantor/hooks/settings/mutations/useUpdateExternalSyncSettings';
import type { ConnectionSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { Action, LeftAction } from '../actions';
import { SettingsActions, SettingsPanel } from '../ConnectionSettings/layout';
import { AuthSeverDropdown } from './AuthSeverDropdown';
import { type DraftProps, SourceForm } from './SourceForm';
import { type SyncDraft, withSettings } from './syncDraft';

interface SyncSettingsFormProps extends DraftProps {
  /** Missing while the sync is being created. */
  syncSettingId?: number;
  closeModal: () => void;
}

/** Edits a sync's connection. What the form doesn't show is saved as it was. */
export function SyncSettingsForm({
  syncSettingId,
  draft,
  setDraft,
  closeModal,
}: SyncSettingsFormProps) {
  const { openModal } = useModal();
  const settings = draft.settings ?? {};
  const change = (changed: ConnectionSettings) =>
    setDraft((latest) => withSettings(latest, changed));
  const flag = (name: string) => ({
    name,
    inlineLabel: true,
    noBorder: true,
    checked: settings[name] === true,
    onChange: ({ target }: { target: HTMLInputElement }) => change({ [name]: target.checked }),
  });
  const end = { draft, closeModal };
  return (
    <>
      <SettingsPanel isNew={!syncSettingId}>
        <AuthSeverDropdown
          authServerId={draft.authServerId}
          setAuthServerId={(authServerId) => setDraft((latest) => ({ ...latest, authServerId }))}
        />
        <SourceForm draft={draft} setDraft={setDraft} />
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
          text="Test connection"
          onClick={() => openModal(ModalType.testSyncConnection, {}, { ...draft, settings })}
        />
        {syncSettingId && draft.settings ? (
          <SaveButton {...end} syncSettingId={syncSettingId} />
        ) : (
          <CreateExternalSyncButton {...end} />
        )}
      </SettingsActions>
    </>
  );
}

interface SubmitProps {
  draft: SyncDraft;
  closeModal: () => void;
}

function SaveButton({ syncSettingId, draft, closeModal }: SubmitProps & { syncSettingId: number }) {
  const { updateExternalSyncSettings, loading, error } = useUpdateExternalSyncSettings({
    syncSettingId,
  });
  const save = useSingleFlight(async () => {
    const { authServerId, settings } = draft;
    try {
      const { data } = await updateExternalSyncSettings({ authServerId, settings: settings ?? {} });
      if (data) closeModal();
    } catch (refusal) {
      markHandled(refusal);
    }
  });
  return (
    <>
      <Action rightIcon={faSave} text={<Translate id="save" />} loading={loading} onClick={save} />
      {error && <Refusal error={error} />}
    </>
  );
}

const NO_AUTH_SERVER = 'Authentication error is missing. It is required to set up external sync';

function CreateExternalSyncButton({ draft, closeModal }: SubmitProps) {
  const { createExternalSync, loading } = useCreateExternalSync();
  const { enqueueError } = useErrorSnackbar();
  const create = useSingleFlight(async () => {
    const { type, authServerId, settings } = draft;
    if (authServerId === null) {
      enqueueError(NO_AUTH_SERVER);
      return;
    }
    try {
      const { data } = await createExternalSync({ type, authServerId, settings: settings ?? {} });
      if (data) closeModal();
    } catch (refusal) {
      markHandled(refusal);
      enqueueError(errorMessage(refusal));
    }
  });
  return (
    <Action rightIcon={faPlus} text="Create new sync setting" disabled={loading} onClick={create} />
  );
}

/** Takes a line of its own below the buttons. */
const Refusal = styled(ErrorBanner)`
  flex: 1 0 100%;
  max-width: none;
  margin: 0;
`;
