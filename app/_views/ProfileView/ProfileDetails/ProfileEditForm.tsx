import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import {
  InFlightAttachmentsContextProvider,
  useInFlightAttachments,
} from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { PendingInputs, PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import { Translate, useTranslate } from 'app/_translate';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import { useUpdateUserProfile } from 'app/vantor/hooks/user/mutations/useUpdateUserProfile';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { ModeType, useProfileContext } from '../ProfileContext/ProfileContext';
import { CustomFieldUserProfileInput } from './Attributes/CustomFieldUserProfileInput';
import { EditUserAlias } from './EditUserAlias';

export default function ProfileEditForm({ user, fields }: { user: Profile; fields: FormField[] }) {
  const { state, dispatch } = useProfileContext();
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
        {fields.map((field) => (
          <CustomFieldUserProfileInput key={field.name} field={field} user={user} />
        ))}
      </PendingInputsContext>
      <EditUserAlias user={user} />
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
  const { dispatch, setMode } = useProfileContext();
  const cancel = () => {
    // Otherwise they would report on unmount, after the reset.
    flushSync(() => inputs.flush());
    dispatch({ type: 'resetState' });
    setMode(ModeType.view);
  };
  return <Button secondary center text={<Translate id="cancel" />} onClick={cancel} />;
}

function SaveProfileButton({ userId, inputs }: ButtonProps & { userId: number }) {
  const { state, dispatch, setMode } = useProfileContext();
  const changes = useLatest(state);
  const { hasPendingFileUploads } = useInFlightAttachments();
  const { updateUserProfile, loading } = useUpdateUserProfile({ userId });
  const message = useTranslate({ id: 'updating_profile' });
  const save = useSingleFlight(async () => {
    if (!inputs.finish()) return;
    const sent = changes.current;
    const { data } = await updateUserProfile(sent);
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
