import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { drawnPicture } from 'app/_helpers/drawnPicture';
import type { Upload } from 'app/_helpers/uploadFile';
import { uploadFile } from 'app/_helpers/uploadFile';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { sendSetting } from 'app/vantor/client/repeatLink';
import { refusalReason } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useCallback, useState } from 'react';

type ImageFile = Upload['file'];

const RESPONSE_KEYS = { loop_bg_file: 'roomBanner', loop_icon: 'roomIcon' } as const;

/** Uploads a room's banner or icon and returns its URL. */
export async function postRoomImage(
  roomId: number,
  fileKey: keyof typeof RESPONSE_KEYS,
  file: ImageFile,
) {
  const picture = await drawnPicture(file);
  const response = await sendSetting(() =>
    uploadFile<{ roomBanner?: string; roomIcon?: string }>({
      file: picture,
      fileKey,
      uploadRelativePath: `/loops/${roomId}.json`,
    }),
  );
  if (response.error) throw new Error(response.error);
  return response[RESPONSE_KEYS[fileKey]];
}

/**
 * Tracks an upload's state. `upload` never rejects: it resolves to why it failed, or to undefined.
 * `error` stays true after any failure.
 */
export function useRoomImageUpload(
  send: (client: ApolloClient, roomId: number, file: ImageFile) => Promise<void>,
  failureId: PhraseId,
) {
  const { translate } = useTranslation();
  const client = useApolloClient();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  const upload = useCallback(
    async (roomId: string | number, file: ImageFile) => {
      setLoading(true);
      try {
        await send(client, parseId(roomId), file);
      } catch (failure) {
        markHandled(failure);
        setError(true);
        return refusalReason(failure) ?? translate(failureId);
      } finally {
        setLoading(false);
      }
    },
    [send, client, failureId, translate],
  );
  return { upload, error, loading };
}
