import { Select } from 'app/_components/FormElements/Select';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Action, Actions, LeftAction } from 'app/_components/Modals/modalBodies/actions';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { errorMessage } from 'app/_helpers/errorMessage';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useCreateAWSMiniAppAccount } from 'app/vantor/hooks/miniApps/mutations/useCreateAWSMiniAppAccount';
import { useVerifyAWSAccount } from 'app/vantor/hooks/miniApps/mutations/useVerifyAWSAccount';
import { useMiniAppAccounts } from 'app/vantor/hooks/miniApps/query/useMiniAppAccounts';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useEffect, useEffectEvent, useState } from 'react';
import { Scroller } from '../dialogParts';
import { AWS } from './AWS';
import { type AccountForm, accountInput, domainsOf, emptyForm } from './accountForm';
import { DebouncedInput } from './DebouncedInput';

interface CreateMiniAppAccountProps {
  /** Called once the new account is in the list. */
  onUpdateSelectedAccount: (id: number) => void;
  closeModal: () => void;
}

const accountTypes = [{ value: 'aws', label: 'AWS' }];

/** Adds a cloud account: its keys are verified first. Nothing is kept after the dialog closes. */
export default function CreateMiniAppAccount({
  onUpdateSelectedAccount,
  closeModal,
}: CreateMiniAppAccountProps) {
  const [form, setForm] = useState(emptyForm);
  const [newAccountId, setNewAccountId] = useState<number>();
  const { data: accounts, error, refetch } = useMiniAppAccounts();
  const isListed = accounts?.some(({ id }) => id === newAccountId);
  const finish = useEffectEvent(() => {
    if (newAccountId) onUpdateSelectedAccount(newAccountId);
    closeModal();
  });
  useEffect(() => {
    if (isListed) finish();
  }, [isListed]);

  const change = (changes: Partial<AccountForm>) => setForm((prev) => ({ ...prev, ...changes }));
  return (
    <>
      <Scroller>
        <Select padded label={<Translate id="account_type" />} options={accountTypes} value="aws" />
        <DebouncedInput
          labelId="account_name"
          value={form.accountName}
          onChange={(accountName) => change({ accountName })}
        />
        <AWS form={form} onChange={change} />
      </Scroller>
      {newAccountId && error && <LoadFailure error={error} onRetry={refetch} />}
      <Actions>
        <LeftAction tertiary onClick={closeModal} text={<Translate id="cancel" />} />
        {!domainsOf(form) && <VerifyButton form={form} onChange={change} />}
        {!newAccountId && <CreateButton {...{ form, refetch }} onCreated={setNewAccountId} />}
      </Actions>
    </>
  );
}

function VerifyButton({
  form: { awsAccessKey: access, awsSecretKey: secret },
  onChange,
}: {
  form: AccountForm;
  onChange: (changes: Partial<AccountForm>) => void;
}) {
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { verifyAWSAccount, loading } = useVerifyAWSAccount();
  const verify = useSingleFlight(async () => {
    try {
      const { data } = await verifyAWSAccount({ access, secret });
      const { verified, domains } = data?.verifyAWSAccount ?? {};
      if (verified === false) {
        enqueueSnackbar(<Translate id="aws_keys_could_not_be_verified" />);
      } else if (verified) {
        onChange({ verification: { access, secret, domains: domains ?? [] } });
      }
    } catch (error) {
      markHandled(error);
      enqueueError(errorMessage(error));
    }
  });
  if (!access || !secret) return null;
  return <Action loading={loading} onClick={verify} text={<Translate id="verify" />} />;
}

interface CreateButtonProps {
  form: AccountForm;
  refetch: () => Promise<unknown>;
  onCreated: (id?: number) => void;
}

function CreateButton({ form, refetch, onCreated }: CreateButtonProps) {
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { createAccount, loading } = useCreateAWSMiniAppAccount({ refetch });
  const input = accountInput(form);
  const create = useSingleFlight(async () => {
    if (!input) return;
    try {
      const id = await createAccount(input);
      enqueueSnackbar(<Translate id="mini_account_created" />);
      onCreated(id);
    } catch (error) {
      markHandled(error);
      enqueueError(errorMessage(error));
    }
  });
  if (!input) return null;
  return <Action loading={loading} onClick={create} text={<Translate id="create_account" />} />;
}
