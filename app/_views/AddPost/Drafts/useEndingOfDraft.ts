import { carriedContent, carriedPicks } from 'app/_components/Post/PostContext/carriedContent';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import type { PhraseId } from 'app/_translate';
import { useRefreshRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Says what has become of a draft that has ended elsewhere. If it was deleted with its room or folder, or
 * its author may no longer enter the room, its text first needs another place.
 */
export function useEndingOfDraft(): PhraseId | undefined {
  const { endedDraft, state, getSettledState, saved, setSaved, dispatch } = usePostContextState();
  const fetchRoom = useRefreshRoom(state.roomId ?? 0);
  const [checked, setChecked] = useState<{ draftId: number; isPlaceGone: boolean }>();

  const leavePlace = useEffectEvent(async () => {
    const state = await getSettledState();
    const written = { state, saved, form: state.form };
    const contentUpdates = carriedContent(written);
    setSaved(null);
    dispatch({ type: PostStateAction.setPostId, postId: null });
    dispatch({ type: PostStateAction.addPicks, picks: carriedPicks(written) });
    dispatch({ type: PostStateAction.updateContent, contentUpdates });
    dispatch({ type: PostStateAction.setRoomId, roomId: null });
  });
  const checkPlace = useEffectEvent(async (draftId: number) => {
    const { folderId } = state;
    const isPlaceGone = await fetchRoom().then(
      (room) => !room?.folders.some(({ id }) => id === folderId),
      isRecordRefused,
    );
    if (isPlaceGone) await leavePlace();
    setChecked({ draftId, isPlaceGone });
  });

  const hasPlace = endedDraft?.deleted && !endedDraft.isPrivate;
  const draftId = hasPlace ? endedDraft.id : undefined;
  useEffect(() => {
    if (draftId) void checkPlace(draftId);
  }, [draftId]);

  const hasLostRoom = saved && !saved.isPrivate && !saved.room && !state.folderId;
  if (!endedDraft) return hasLostRoom ? 'draft_place_is_gone' : undefined;
  if (!endedDraft.deleted) return 'draft_was_published';
  if (!hasPlace) return 'draft_was_deleted';
  if (!checked || checked.draftId !== draftId) return undefined;
  if (!checked.isPlaceGone) return 'draft_was_deleted';
  return state.folderId ? undefined : 'draft_place_is_gone';
}
