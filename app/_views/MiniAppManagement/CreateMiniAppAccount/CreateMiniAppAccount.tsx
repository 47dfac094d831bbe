/*
 * Runs the dialog that adds a cloud account in two steps. VerifyButton has the keys checked and
 * stores the result in the form, which opens the remaining choices in AWS; CreateButton then sends
 * the complete form. The id it gets back is kept until the account list contains it, and only then
 * is the account selected and the dialog closed. Both buttons work on the one record held by the
 * main component.
 */
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Select } from 'app/_components/FormElements/Select';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Action, Actions, CancelAction } from 'app/_components/Modals/modalBodies/actions';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { Translate } from 'app/_translate';
import { useCreateAWSMiniAppAccount } from 'app/vantor/hooks/miniApps/mutations/useCreateAWSMiniAppAccount';
import { useVerifyAWSAccount } from 'app/vantor/hooks/miniApps/mutations/useVerifyAWSAccount';
import { useMiniAppAccounts } from 'app/vantor/hooks/miniApps/query/useMiniAppAccounts';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useEffect, useEffectEvent, useState } from 'react';
import { Scroller } from '../dialogParts';
import { AWS } from './AWS';
import { type AccountForm, accountInput, domainsOf, emptyForm, withoutKeys } from './accountForm';
import { DebouncedInput } from './DebouncedInput';

interface CreateMiniAppAccountProps {
  /** Called once the new account is in the list. */
  onUpdateSelectedAccount: (id: number) => void;
  closeModal: () => void;
}

/**
 * There is a single type, so the select below has a fixed value and no change handler.
 */
const accountTypes = [{ value: 'aws', label: 'AWS' }];

/** Adds a cloud account: its keys are verified first. Nothing is kept after the dialog closes. */
export default function CreateMiniAppAccount({
  onUpdateSelectedAccount,
  closeModal,
}: CreateMiniAppAccountProps) {
  // withoutKeys blanks both keys and the verification in whatever is stored from this record.
  const record = useEditedRecord(emptyForm, { name: 'cloud account new', storable: withoutKeys });
  const { fields: form, edit } = record;
  // Stays undefined until the account is created. Once set, it hides CreateButton, so a failed
  // reload of the list can't lead to a second creation; LoadFailure offers to reload instead.
  const [newAccountId, setNewAccountId] = useState<number>();
  const { data: accounts, error, refetch } = useMiniAppAccounts();
  // Before creation this compares ids with undefined and matches none. The id and the refreshed
  // list may arrive in either order, as the later one makes this true.
  const isListed = accounts?.some(({ id }) => id === newAccountId);
  // An effect event reads the current id and callbacks when it runs, so they needn't be
  // dependencies of the effect below and a new callback from the parent doesn't run it again.
  const finish = useEffectEvent(() => {
    if (newAccountId) onUpdateSelectedAccount(newAccountId);
    closeModal();
  });
  useEffect(() => {
    if (isListed) finish();
  }, [isListed]);

  return (
    <>
      <Scroller>
        <Select padded label={<Translate id="account_type" />} options={accountTypes} value="aws" />
        <DebouncedInput
          labelId="account_name"
          value={form.accountName}
          onChange={(accountName) => edit({ accountName })}
        />
        <AWS form={form} onChange={edit} />
      </Scroller>
      {newAccountId && error && <LoadFailure error={error} onRetry={refetch} />}
      <Actions>
        <CancelAction onClick={closeModal} />
        {!domainsOf(form) && <VerifyButton form={form} onChange={edit} />}
        {!newAccountId && <CreateButton {...{ record, refetch }} onCreated={setNewAccountId} />}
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
  const errorText = useErrorText();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { verifyAWSAccount, loading } = useVerifyAWSAccount();
  // The keys are those of the render in which the button was clicked.
  const verify = useSingleFlight(async () => {
    try {
      const { data } = await verifyAWSAccount({ access, secret });
      const { verified, domains } = data?.verifyAWSAccount ?? {};
      // Compared with false on purpose: an answer without data gives undefined, which takes
      // neither branch and shows no message about wrong keys.
      if (verified === false) {
        enqueueSnackbar(<Translate id="aws_keys_could_not_be_verified" />);
      } else if (verified) {
        // Stores the checked keys along with the domains. If 'key' was sent and the field says
        // 'key2' by now, domainsOf() finds a mismatch, no domains appear, and the button stays for
        // another check.
        onChange({ verification: { access, secret, domains: domains ?? [] } });
      }
    } catch (error) {
      markHandled(error);
      enqueueError(errorText(error));
    }
  });
  // The hooks above must run on each render, so this return can't move before them.
  if (!access || !secret) return null;
  return <Action loading={loading} onClick={verify} text={<Translate id="verify" />} />;
}

interface CreateButtonProps {
  record: ReturnType<typeof useEditedRecord<AccountForm>>;
  /**
   * Handed to the create mutation, so that the list which the dialog waits for can be loaded
   * again.
   */
  refetch: () => Promise<unknown>;
  onCreated: (id?: number) => void;
}

function CreateButton({ record, refetch, onCreated }: CreateButtonProps) {
  const errorText = useErrorText();
  const { fields, save, isSaving } = record;
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { createAccount } = useCreateAWSMiniAppAccount({ refetch });
  const create = async () => {
    try {
      // Errors from createAccount are expected to come out of save(), so the catch is around the
      // whole call.
      await save(async (_changes, latest) => {
        // Built again from the record that save() passes in, since the one that made the button
        // visible may be out of date. An incomplete form returns false and sends nothing.
        const input = accountInput(latest);
        if (!input) return false;
        const id = await createAccount(input);
        enqueueSnackbar(<Translate id="mini_account_created" />);
        // Not reached if createAccount rejects, so the button stays and the attempt can be
        // repeated.
        onCreated(id);
      });
    } catch (error) {
      markHandled(error);
      enqueueError(errorText(error));
    }
  };
  // Hidden until accountInput() finds the form complete, which includes keys that still match the
  // verification.
  if (!accountInput(fields)) return null;
  return <Action loading={isSaving} onClick={create} text={<Translate id="create_account" />} />;
}
