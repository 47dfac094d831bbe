import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isEqual } from 'app/_helpers/isEqual';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { Translate } from 'app/_translate';
import { useAddRoomMembers } from 'app/vantor/hooks/rooms/mutations/useAddRoomMembers';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useState } from 'react';
import { AddMembersBlock, type Picked } from './AddMembersBlock';

const NOBODY: Picked = { owners: [], members: [] };

/** Adds members from the dialog, which opens outside the room editor and keeps its own picks. */
export function AddViewRoomMembers({ isAdmin, roomId }: { isAdmin: boolean; roomId: number }) {
  /** Undefined at first: people picked before the session ended open the form. */
  const [openedByHand, setIsOpen] = useState<boolean>();
  const [added, setAdded] = useState(NOBODY);
  const [picked, setPicked] = useUnsavedState(
    `new members of chat ${roomId}`,
    NOBODY,
    (picked) => openedByHand !== false && !isEqual(picked, added),
  );
  const isOpen = openedByHand ?? !isEqual(picked, NOBODY);
  const { addRoomMembers, loading } = useAddRoomMembers({ roomId });
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueMessageOf } = useErrorSnackbar();

  const latest = useLatest(picked);
  const finishInputs = useFinishInputs();

  const save = async () => {
    if (!finishInputs()) return;
    const sent = latest.current;
    try {
      await addRoomMembers(sent);
    } catch (error) {
      // The server's message names the entry that it refused.
      markHandled(error);
      enqueueMessageOf(error);
      return;
    }
    setAdded(sent);
    // Unless more have been picked meanwhile.
    if (isEqual(latest.current, sent)) setIsOpen(false);
    enqueueSnackbar(<Translate id="room_members_have_been_added" />);
  };
  // Who loses the right meanwhile still sees whom they have picked.
  if (!isAdmin && !isOpen) return null;
  return (
    <AddMembersBlock
      {...picked}
      onChange={setPicked}
      isOpen={isOpen}
      onOpenChange={setIsOpen}
      isSaving={loading}
      onSave={save}
    />
  );
}
