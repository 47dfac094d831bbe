import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import { useHistory } from 'app/_helpers/history';
import { routes } from 'app/navigation/routes';
import { matchRoute } from 'app/navigation/routing/matchRoute';
import { useLazyRoom } from 'app/vantor/hooks/rooms/query/useLazyRoom';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useEffect, useRef } from 'react';
import { mayPostIn } from './destinationRules';

/** Preselects the room on screen for a blank post, once, if the member may post in it. */
export function useRoomOfUrl() {
  const { state, saved, preFilledPost, dispatch } = usePostContextState();
  const { pathname } = useHistory().location;
  const memberId = useUser().data?.id;
  const { getRoom } = useLazyRoom();
  const isDone = useRef(false);

  const roomId = parseId(matchRoute(routes.room, pathname, { isPrefix: true })?.roomId ?? '');
  const isBlank = !state.roomId && !saved && !preFilledPost;
  useEffect(() => {
    if (isDone.current || !isBlank || !roomId || !memberId) return;
    let isCurrent = true;
    getRoom({ roomId }).then(
      (data) => {
        if (!isCurrent || !data?.getRoom || !mayPostIn(data.getRoom, memberId)) return;
        isDone.current = true;
        dispatch({ type: PostStateAction.setRoomId, roomId });
      },
      // The member can still pick a room.
      markHandled,
    );
    return () => {
      isCurrent = false;
    };
  }, [isBlank, roomId, memberId, getRoom, dispatch]);
}
