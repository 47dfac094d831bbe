import { drawnPicture } from 'app/_helpers/drawnPicture';
import { type Upload, uploadFile } from 'app/_helpers/uploadFile';
import { sendSetting } from 'app/vantor/client/repeatLink';
import { refusalReason } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useState } from 'react';

/**
 * Uploads an image, then passes the response to `apply`. `upload` never rejects and shows nothing:
 * `error` tells whether the latest attempt failed in either step, and `reason` why, if the server said so.
 */
export function useImageUpload<Response extends object>(
  target: Pick<Upload, 'uploadRelativePath' | 'fileKey'>,
  apply: (response: Response) => Promise<unknown>,
) {
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');
  const [reason, setReason] = useState<string>();

  const upload = async (file: Upload['file']) => {
    setStatus('loading');
    try {
      const picture = await drawnPicture(file);
      const response = await sendSetting(() => uploadFile<Response>({ file: picture, ...target }));
      if (response.error) throw new Error(response.error);
      await apply(response);
      setStatus('idle');
    } catch (error) {
      markHandled(error);
      setReason(refusalReason(error));
      setStatus('failed');
    }
  };

  return { upload, loading: status === 'loading', error: status === 'failed', reason };
}
