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
import { useCloseWhenSaved } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate, useTranslate } from 'app/_translate';
import { type FormField, isSameField } from 'app/vantor/hooks/forms/query/Form';
import { useRefreshForm } from 'app/vantor/hooks/forms/query/useForm';
import { useUpdateUserProfile } from 'app/vantor/hooks/user/mutations/useUpdateUserProfile';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useLayoutEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { ModeType, useProfileContext } from '../ProfileContext/ProfileContext';
import { keyOf, type ProfileState } from '../ProfileContext/profileReducer';
import { CustomFieldUserProfileInput } from './Attributes/CustomFieldUserProfileInput';
import { EditUserAlias } from './EditUserAlias';
import { visibleFields } from './visibleFields';

/** What the member has entered in fields that the form no longer has. */
const leftOut = ({ fields: filled = {} }: ProfileState, fields: FormField[]) =>
  Object.values(filled).filter(
    ({ field, value }) =>
      !fields.some((current) => isSameField(current, field)) &&
      !fieldKinds[field.type]?.value.isEmpty(value),
  );

interface ProfileEditFormProps {
  user: Profile;
  fields: FormField[];
}

export default function ProfileEditForm({ user, fields: newest }: ProfileEditFormProps) {
  const { state, dispatch } = useProfileContext();
  const [inputs] = useState(() => new PendingInputs());
  const [fields, setFields] = useState(newest);
  useLayoutEffect(() => {
    if (fields === newest) return;
    // One that is being typed into may be gone.
    inputs.flush();
    setFields(newest);
  }, [fields, newest, inputs]);
  const removed = leftOut(state, fields);
  const shownFields = useWithRemoved(fields, removed);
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
          <CustomFieldUserProfileInput key={keyOf(field)} {...{ field, index, user }} />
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

function SaveProfileButton({ user, fields, inputs }: ButtonProps & ProfileEditFormProps) {
  const { state, dispatch, setMode } = useProfileContext();
  const changes = useLatest(state);
  const refreshForm = useRefreshForm(user.form?.id);
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const { hasPendingFileUploads } = useInFlightAttachments();
  const { updateUserProfile, loading } = useUpdateUserProfile({ userId: user.id });
  const message = useTranslate({ id: 'updating_profile' });
  // The alias is saved on its own.
  const closeWhenSaved = useCloseWhenSaved(() => setMode(ModeType.view));
  const save = useSingleFlight(async () => {
    if (!inputs.finish()) return;
    const announced = leftOut(changes.current, fields).length;
    const newest = visibleFields(await refreshForm(), isAppAdmin) ?? fields;
    const sent = changes.current;
    // The banner says so. The next press leaves out what was entered there.
    if (leftOut(sent, newest).length > announced) return;
    const filled = Object.values(sent.fields ?? {})
      .filter(({ field }) => newest.some((current) => isSameField(current, field)))
      .map(({ field, value }) => [field.name, value]);
    const customFormFields = filled.length ? Object.fromEntries(filled) : undefined;
    const { data } = await updateUserProfile({ ...sent, customFormFields });
    if (!data?.updateUserProfile) return;
    flushSync(() => inputs.flush());
    flushSync(() => dispatch({ type: 'saved', sent }));
    // What was typed during the save is still to be saved.
    if (!Object.keys(changes.current).length) closeWhenSaved();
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
