/*
 * Offers the sign-in servers in a dropdown, with a button beside it that opens the dialog for a
 * new one. The choice belongs to the parent, which gets the new id through setAuthServerId. Locked
 * and deleted servers are not offered, but one already in use is still named.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { Select } from 'app/_components/FormElements/Select';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useExternalSyncSettings } from 'app/vantor/hooks/settings/query/useExternalSyncSettings';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';

interface AuthSeverDropdownProps {
  authServerId: number | null;
  setAuthServerId: (id: number) => void;
}

/** Chooses the server through which the synced members sign in, or creates one. */
export function AuthSeverDropdown({ authServerId, setAuthServerId }: AuthSeverDropdownProps) {
  const { translate } = useTranslation();
  // The dialog's form reads the settings again when it opens.
  const { loading, error, data } = useExternalSyncSettings({ fetchPolicy: 'cache-first' });
  const { openModal } = useModal();
  // Shows nothing until the servers are known, nor when they can't be loaded.
  if (loading || error) return null;

  // The id in the label tells servers of the same name apart.
  const servers = data.authSettings.map(({ id, name, locked, deleted }) => ({
    value: id,
    label: `${name} (${id})`,
    isOffered: !locked && !deleted,
  }));
  const offered = servers.filter(({ isOffered }) => isOffered);
  // Searches all servers, not just the offered ones. If server 7 is locked and in use, the
  // dropdown's value is empty, as no option matches, while its text still reads "Name (7)".
  const chosen = servers.find(({ value }) => value === authServerId);
  return (
    <Row>
      <Select
        label={translate('auth_server_choose')}
        options={offered.map(({ value, label }) => ({ value, label }))}
        // A server that can't be chosen any more is still in use, and shown.
        value={chosen?.isOffered ? chosen.value : ''}
        renderValue={() => chosen?.label}
        onChange={({ target }) => setAuthServerId(Number(target.value))}
      />
      <T6>{translate('or')}</T6>
      <Create
        secondary
        rightIcon={faPlus}
        text={translate('auth_server_create')}
        onClick={() => openModal(ModalType.authServer, { noPadding: true }, {})}
      />
    </Row>
  );
}

/**
 * The dropdown takes the free width; when there is too little, the parts wrap onto further lines.
 */
const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: flex-end;
  gap: 0.5rem;

  .input-wrapper {
    flex: 1 1 12rem;
    min-width: 0;
  }
  > span {
    line-height: 2.5rem;
  }
`;

const Create = styled(Button)`
  width: auto;
  padding-left: 1rem;
`;
