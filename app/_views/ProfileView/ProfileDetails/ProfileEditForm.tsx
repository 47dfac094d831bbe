import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import {
  InFlightAttachmentsContextProvider,
  useInFlightAttachments,
} from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { RemovedFieldsBanner } from 'app/_components/Post/PostFormFields/RemovedFieldsBanner';
import { useWithRemoved } from 'app/_components/Post/PostFormFields/useWithRemoved';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { PendingInputs, PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { useCloseWhenSaved } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate, useTranslate } from 'app/_translate';
import { useUpdateUserProfile } from 'app/vantor/hooks/user/mutations/useUpdateUserProfile';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useLayoutEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { ModeType, useEditedProfile } from '../ProfileContext/EditedProfile';
import { useProfileContext } from '../ProfileContext/ProfileContext';
import { changedValues, keyOf, leftOut } from '../ProfileContext/profileFields';
import { CustomFieldUserProfileInput } from './Attributes/CustomFieldUserProfileInput';
import { EditUserAlias } from './EditUserAlias';

export default function ProfileEditForm({ user }: { user: Profile }) {
  const { fields: edited, formFields: newest, edit } = useEditedProfile();
  const { isOwnProfile } = useProfileContext();
  const [inputs] = useState(() => new PendingInputs());
  const [fields, setFields] = useState(newest);
  useLayoutEffect(() => {
    if (fields === newest) return;
    // One that is being typed into may be gone.
    inputs.flush();
    setFields(newest);
  }, [fields, newest, inputs]);
  const removed = leftOut(edited, fields);
  const shownFields = useWithRemoved(fields, removed);
  return (
    <InFlightAttachmentsContextProvider mode={PostMode.edit}>
      <Input
        padded
        label={<Translate id="first_name" />}
        autoComplete={isOwnProfile ? 'given-name' : undefined}
        value={edited.firstName}
        onChange={({ target }) => edit({ firstName: target.value })}
      />
      <Input
        padded
        label={<Translate id="last_name" />}
        autoComplete={isOwnProfile ? 'family-name' : undefined}
        value={edited.lastName}
        onChange={({ target }) => edit({ lastName: target.value })}
      />
      <PendingInputsContext value={inputs}>
        {shownFields.map((field, index) => (
          <CustomFieldUserProfileInput key={keyOf(field)} {...{ field, index }} />
        ))}
      </PendingInputsContext>
      <EditUserAlias user={user} />
      <RemovedFieldsBanner removed={removed} />
      <Actions>
        <CancelProfileButton inputs={inputs} />
        <SaveProfileButton userId={user.id} inputs={inputs} />
      </Actions>
    </InFlightAttachmentsContextProvider>
  );
}

interface ButtonProps {
  inputs: PendingInputs;
}

function CancelProfileButton({ inputs }: ButtonProps) {
  const { revert, setMode } = useEditedProfile();
  const cancel = () => {
    // Otherwise they would report on unmount, after the reset.
    flushSync(() => inputs.flush());
    revert();
    setMode(ModeType.view);
  };
  return <Button secondary center text={<Translate id="cancel" />} onClick={cancel} />;
}

function SaveProfileButton({ userId, inputs }: ButtonProps & { userId: number }) {
  const { save, isSaving, setMode } = useEditedProfile();
  const { hasPendingFileUploads } = useInFlightAttachments();
  const { updateUserProfile } = useUpdateUserProfile({ userId });
  const message = useTranslate({ id: 'updating_profile' });
  // The alias is saved on its own.
  const closeWhenSaved = useCloseWhenSaved(() => setMode(ModeType.view));
  const saveAndClose = async () => {
    if (!inputs.finish()) return;
    const isSaved = await save(async ({ firstName, lastName }, edited, stored) => {
      const customFormFields = changedValues(edited, stored);
      const { data } = await updateUserProfile({ firstName, lastName, customFormFields });
      return Boolean(data?.updateUserProfile);
    });
    if (isSaved) closeWhenSaved();
  };
  return (
    <>
      <Button
        rightIcon={faChevronRight}
        text={<Translate id="save_changes" />}
        disabled={hasPendingFileUploads}
        onClick={saveAndClose}
      />
      {isSaving && <SavingToast message={`${message}...`} />}
    </>
  );
}

const Actions = styled.div`
  display: grid;
  grid-template-columns: 2fr 3fr;
  gap: 0.5rem;
  margin-top: 1rem;
`;
