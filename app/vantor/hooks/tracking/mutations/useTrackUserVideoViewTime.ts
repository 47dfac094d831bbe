import { useMutation } from '@apollo/client/react';
import { TRACK_USER_VIDEO_VIEW_TIME } from 'app/vantor/gql/src/tracking/mutation/trackUserVideoViewTime';
import { useCallback } from 'react';

/** Reports how far the member has watched a video. Omitting `seconds` means to the end. */
export function useTrackUserVideoViewTime({ atomId }: { atomId: number }) {
  const [mutate] = useMutation(TRACK_USER_VIDEO_VIEW_TIME);
  const trackUserVideoViewTime = useCallback(
    (seconds?: number) => {
      const input = seconds ? { atomId, secondsWatched: seconds } : { atomId };
      // The next report makes up for one that got lost.
      mutate({ variables: { input } }).catch(() => {});
    },
    [atomId, mutate],
  );
  return { trackUserVideoViewTime };
}
