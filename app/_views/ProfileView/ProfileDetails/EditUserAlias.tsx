import { faFloppyDisk, faPencil, faTag } from '@fortawesome/free-solid-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { ErrorLine } from 'app/_components/FormElements/ErrorLine';
import { Input } from 'app/_components/FormElements/Input';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate, useTranslate } from 'app/_translate';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useUpdateUserAlias } from 'app/vantor/hooks/user/mutations/useUpdateUserAlias';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useFetchMemberProfile } from 'app/vantor/hooks/user/query/useMemberProfile';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { UserProfileAttribute } from './Attributes/UserProfileAttribute';

/** Lets an app administrator change a member's alias, apart from the rest of the profile. */
export function EditUserAlias({ user }: { user: Profile }) {
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const { openModal, closeModal } = useModal();
  const [stage, setStage] = useState<'untouched' | 'editing' | 'saved'>('untouched');
  if (!isAppAdmin) return null;
  if (stage === 'editing') return <AliasForm user={user} onSaved={() => setStage('saved')} />;

  const edit = () => setStage('editing');
  // The focused form has just unmounted.
  const autoFocus = stage === 'saved';
  if (!user.alias) {
    const text = <Translate id="create_user_alias" />;
    return <Button tertiary withBorder center text={text} autoFocus={autoFocus} onClick={edit} />;
  }
  const confirm = () =>
    openModal(ModalType.confirmAction, undefined, {
      message: <Translate id="alias_edit_question" />,
      confirmAction: () => {
        // In one render, so that the page is no longer inert when the input takes the focus.
        closeModal();
        edit();
      },
      hideLoading: true,
    });
  return (
    <Row>
      <UserProfileAttribute icon={faTag} label={<Translate id="tag" />} value={`@${user.alias}`} />
      <SideButton
        secondary
        rightIcon={faPencil}
        text={<Translate id="edit" />}
        autoFocus={autoFocus}
        onClick={confirm}
      />
    </Row>
  );
}

function AliasForm({ user, onSaved }: { user: Profile; onSaved: () => void }) {
  const errorText = useErrorText();
  const notUpdated = useTranslate({ id: 'alias_not_updated' });
  const fetchProfile = useFetchMemberProfile();
  const { updateUserAlias } = useUpdateUserAlias({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { fields, edit, save, isEdited, isSaving } = useEditedRecord(
    { alias: user.alias },
    {
      name: `alias of member ${user.id}`,
      refresh: async () => {
        const latest = await fetchProfile(user.id);
        return latest && { alias: latest.alias };
      },
    },
  );
  const [failure, setFailure] = useState('');
  const input = useRef<HTMLInputElement>(null);
  // `autoFocus` would run before the confirmation dialog has released the page.
  useEffect(() => input.current?.focus(), []);

  const submit = async (event: SyntheticEvent) => {
    event.preventDefault();
    if (!isEdited) return;
    setFailure('');
    try {
      const isSaved = await save(async (_changes, { alias }) => {
        const { data } = await updateUserAlias({ alias });
        if (data?.updateUserAlias) enqueueSnackbar(<Translate id="update_alias_success" />);
        else enqueueError(notUpdated);
        return Boolean(data?.updateUserAlias);
      });
      if (isSaved) onSaved();
    } catch (error) {
      markHandled(error);
      setFailure(error instanceof Error ? errorText(error) : notUpdated);
    }
  };

  return (
    <form onSubmit={submit}>
      <InputRow>
        <Input
          inputRef={input}
          prefix="@"
          label={<Translate id="alias" />}
          value={fields.alias}
          onChange={({ target }) => {
            edit({ alias: target.value });
            setFailure('');
          }}
        />
        {isEdited && (
          <SideButton rightIcon={faFloppyDisk} text={<Translate id="save" />} loading={isSaving} />
        )}
      </InputRow>
      {failure && <Failure>{failure}</Failure>}
    </form>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
`;

const InputRow = styled(Row)`
  align-items: flex-end;
`;

const SideButton = styled(Button)`
  flex: none;
  width: auto;
  padding-left: 0.75rem;
`;

const Failure = styled(ErrorLine)`
  margin: 0.5rem 0 0;
  max-width: none;
`;
