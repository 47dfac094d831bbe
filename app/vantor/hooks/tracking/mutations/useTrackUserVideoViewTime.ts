import { TRACK_USER_VIDEO_VIEW_TIME } from 'app/vantor/gql/src/tracking/mutation/trackUserVideoViewTime';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';

/** Reports how far the member has watched a video. Omitting `seconds` means to the end. */
export function useTrackUserVideoViewTime({ atomId }: { atomId: number }) {
  const [track] = useAction(TRACK_USER_VIDEO_VIEW_TIME, (seconds?: number) => ({
    variables: { input: seconds ? { atomId, secondsWatched: seconds } : { atomId } },
    context: { isNotice: true, ignoresAnswer: true },
  }));
  const trackUserVideoViewTime = useCallback(
    // The next report makes up for one that got lost.
    (seconds?: number) => void track(seconds).catch(markHandled),
    [track],
  );
  return { trackUserVideoViewTime };
}
