import { Select } from 'app/_components/FormElements/Select';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Translate, useTranslate } from 'app/_translate';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { useMiniAppAccounts } from 'app/vantor/hooks/miniApps/query/useMiniAppAccounts';
import { Button } from 'lib/ui';
import { DIALOG_WIDTH } from './dialogParts';
import { useMiniAppContext } from './MiniAppContext';

/** Where an administrator chooses a cloud account or adds one. */
export function Account() {
  const { selectedAccount, setSelectedAccount } = useMiniAppContext();
  const { data = [], error, refetch } = useMiniAppAccounts();
  const label = useTranslate({ id: 'select_or_create_account' });
  const choose = (chosen: unknown) => {
    const account = data.find(({ id }) => id === chosen);
    if (account) setSelectedAccount(account.id);
  };

  return (
    <Section>
      <StyledLabel label={label} />
      <Select
        padded
        inputProps={{ 'aria-label': label }}
        options={data.map(({ id, name }) => ({ value: id, label: name }))}
        value={selectedAccount || ''}
        onChange={({ target }) => choose(target.value)}
      />
      {error && <LoadFailure error={error} onRetry={refetch} />}
      <CreateAccountButton />
    </Section>
  );
}

function CreateAccountButton() {
  const { openModal } = useModal();
  const { setSelectedAccount } = useMiniAppContext();
  const open = () =>
    openModal(
      ModalType.createMiniAppAccount,
      { title: <Translate id="create_new_account" />, width: DIALOG_WIDTH, permanent: 'form' },
      { onUpdateSelectedAccount: setSelectedAccount },
    );
  return <Button secondary center onClick={open} text={<Translate id="create_account" />} />;
}
