import { uploadFile } from 'app/_helpers/uploadFile';
import { uuid } from 'app/_helpers/uuid';
import { untilAnswered } from 'app/vantor/client/repeatLink';
import type { MediaFile } from 'lib/bridge';
import { useCallback, useState } from 'react';
import { firstValueFrom, from } from 'rxjs';
import { isServerRejection } from '../../shared/isServerRejection';
import { useFindDelivered } from '../query/useFindDelivered';

/** Uploads a file into a chat. Its message arrives as a live event. A failure only sets `error`. */
export function useSendChatAttachment({ roomId }: { roomId: number }) {
  const findDelivered = useFindDelivered();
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
      // Perhaps only the answer was lost. During an outage, nobody knows.
      const find = () =>
        from(
          findDelivered(roomId, [{ uuid: id }]).catch((failure: unknown) => {
            if (isServerRejection(failure)) return [];
            throw failure;
          }),
        );
      const delivered =
        error === null
          ? []
          : await firstValueFrom(untilAnswered(find, { outlastsOutages: true })).catch(() => []);
      setState({ loading: false, error: delivered.length ? null : error });
    },
    [findDelivered, roomId],
  );
  return { ...state, sendChatAttachment };
}
