import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { uploadFile } from 'app/_helpers/uploadFile';
import { uuid } from 'app/_helpers/uuid';
import type { MediaFile } from 'lib/bridge';
import { useCallback, useState } from 'react';
import { fetchMessagePage } from '../query/fetchMessagePage';

/** Without an answer it says no. */
async function isInChat(client: ApolloClient, roomId: number, uuid: string) {
  const page = await fetchMessagePage(client, roomId).catch(() => undefined);
  return page?.messages.some((message) => message.uuid === uuid) ?? false;
}

/** Uploads a file into a chat. Its message arrives as a live event. A failure only sets `error`. */
export function useSendChatAttachment({ roomId }: { roomId: number }) {
  const client = useApolloClient();
  const [state, setState] = useState<{ loading: boolean; error: unknown }>({
    loading: false,
    error: null,
  });

  const sendChatAttachment = useCallback(
    async (file: File | MediaFile) => {
      setState({ loading: true, error: null });
      const id = uuid();
      const error = await uploadFile({
        file,
        uploadRelativePath: `/atoms/${roomId}/chat.json?uuid=${id}`,
        fileKey: 'atom',
      }).then(
        (response) => response?.error ?? null,
        (failure: unknown) => failure,
      );
      // Perhaps only the answer was lost.
      const hasArrived = error !== null && (await isInChat(client, roomId, id));
      setState({ loading: false, error: hasArrived ? null : error });
    },
    [client, roomId],
  );
  return { ...state, sendChatAttachment };
}
