import { uploadFile } from 'app/_helpers/uploadFile';
import { uuid } from 'app/_helpers/uuid';
import type { MediaFile } from 'lib/bridge';
import { useCallback, useState } from 'react';

/** Uploads a file into a chat. Its message arrives as a live event. A failure only sets `error`. */
export function useSendChatAttachment({ roomId }: { roomId: number }) {
  const [state, setState] = useState<{ loading: boolean; error: unknown }>({
    loading: false,
    error: null,
  });

  const sendChatAttachment = useCallback(
    async (file: File | MediaFile) => {
      setState({ loading: true, error: null });
      const error = await uploadFile({
        file,
        uploadRelativePath: `/atoms/${roomId}/chat.json?uuid=${uuid()}`,
        fileKey: 'atom',
      }).then(
        (response) => response?.error ?? null,
        (failure: unknown) => failure,
      );
      setState({ loading: false, error });
    },
    [roomId],
  );
  return { ...state, sendChatAttachment };
}
