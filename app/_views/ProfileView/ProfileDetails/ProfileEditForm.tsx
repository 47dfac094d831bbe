import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { fieldKinds } from 'app/_components/Post/fieldTypes/fieldKinds';
import {
  InFlightAttachmentsContextProvider,
  useInFlightAttachments,
} from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { RemovedFieldsBanner } from 'app/_components/Post/PostFormFields/RemovedFieldsBanner';
import { useWithRemoved } from 'app/_components/Post/PostFormFields/useWithRemoved';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { PendingInputs, PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { Translate, useTranslate } from 'app/_translate';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import { useRefreshForm } from 'app/vantor/hooks/forms/query/useForm';
import { useUpdateUserProfile } from 'app/vantor/hooks/user/mutations/useUpdateUserProfile';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { ModeType, useProfileContext } from '../ProfileContext/ProfileContext';
import { CustomFieldUserProfileInput } from './Attributes/CustomFieldUserProfileInput';
import { EditUserAlias } from './EditUserAlias';

/** Finds what the member has entered in fields that the form no longer has. */
function useFindRemoved() {
  const { state, entered } = useProfileContext();
  return (fields: FormField[]) =>
    [...entered.values()].filter(
      ({ field: { name, type } }) =>
        !fields.some((field) => field.name === name) &&
        !fieldKinds[type]?.value.isEmpty(state.customFormFields?.[name]),
    );
}

export default function ProfileEditForm({ user, fields }: { user: Profile; fields: FormField[] }) {
  const { state, dispatch } = useProfileContext();
  const removed = useFindRemoved()(fields);
  const shownFields = useWithRemoved(fields, removed);
  const [inputs] = useState(() => new PendingInputs());
  return (
    <InFlightAttachmentsContextProvider mode={PostMode.edit}>
      <Input
        padded
        label={<Translate id="first_name" />}
        value={state.firstName ?? user.firstName}
        onChange={({ target }) => dispatch({ type: 'setFirstName', firstName: target.value })}
      />
      <Input
        padded
        label={<Translate id="last_name" />}
        value={state.lastName ?? user.lastName}
        onChange={({ target }) => dispatch({ type: 'setLastName', lastName: target.value })}
      />
      <PendingInputsContext value={inputs}>
        {shownFields.map((field, index) => (
          <CustomFieldUserProfileInput key={field.name} {...{ field, index, user }} />
        ))}
      </PendingInputsContext>
      <EditUserAlias user={user} />
      <RemovedFieldsBanner removed={removed} />
      <Actions>
        <CancelProfileButton inputs={inputs} />
        <SaveProfileButton user={user} fields={fields} inputs={inputs} />
      </Actions>
    </InFlightAttachmentsContextProvider>
  );
}

interface ButtonProps {
  inputs: PendingInputs;
}

function CancelProfileButton({ inputs }: ButtonProps) {
  const { dispatch, setMode } = useProfileContext();
  const cancel = () => {
    // Otherwise they would report on unmount, after the reset.
    flushSync(() => inputs.flush());
    dispatch({ type: 'resetState' });
    setMode(ModeType.view);
  };
  return <Button secondary center text={<Translate id="cancel" />} onClick={cancel} />;
}

interface SaveButtonProps extends ButtonProps {
  user: Profile;
  fields: FormField[];
}

function SaveProfileButton({ user, fields, inputs }: SaveButtonProps) {
  const { state, dispatch, setMode } = useProfileContext();
  const changes = useLatest(state);
  const findRemoved = useLatest(useFindRemoved());
  const refreshForm = useRefreshForm(user.form?.id);
  const { hasPendingFileUploads } = useInFlightAttachments();
  const { updateUserProfile, loading } = useUpdateUserProfile({ userId: user.id });
  const message = useTranslate({ id: 'updating_profile' });
  const save = useSingleFlight(async () => {
    if (!inputs.finish()) return;
    const announced = findRemoved.current(fields).length;
    const newest = (await refreshForm())?.fields ?? fields;
    // The banner says so. The next press leaves out what was entered there.
    if (findRemoved.current(newest).length > announced) return;
    const sent = changes.current;
    const entries = Object.entries(sent.customFormFields ?? {});
    const customFormFields = Object.fromEntries(
      entries.filter(([name]) => newest.some((field) => field.name === name)),
    );
    const { data } = await updateUserProfile({ ...sent, customFormFields });
    if (!data?.updateUserProfile) return;
    flushSync(() => inputs.flush());
    flushSync(() => dispatch({ type: 'saved', sent }));
    // What was typed during the save is still to be saved.
    if (!Object.keys(changes.current).length) setMode(ModeType.view);
  });
  return (
    <>
      <Button
        rightIcon={faChevronRight}
        text={<Translate id="save_changes" />}
        disabled={hasPendingFileUploads}
        onClick={save}
      />
      {loading && <SavingToast message={`${message}...`} />}
    </>
  );
}

const Actions = styled.div`
  display: grid;
  grid-template-columns: 2fr 3fr;
  gap: 0.5rem;
  margin-top: 1rem;
`;
