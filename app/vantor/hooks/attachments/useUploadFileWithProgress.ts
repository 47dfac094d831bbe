import { uploadFile } from 'app/_helpers/uploadFile';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { MediaFile } from 'lib/bridge';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { Attachment } from '../posts/KnownPost';
import { refusalReason } from '../shared/isServerRejection';

export const ATTACHMENT_ENDPOINT = '/v2/attachments.json?status=draft';
const MAX_BYTES = 2_000_000_000;

/** Uploads `file` as a draft attachment as soon as it is given. Unmounting does not abort it. */
export function useUploadFileWithProgress({ file }: { file?: File | MediaFile | null }) {
  const { translate } = useTranslation();
  const [data, setData] = useState<Attachment | null>(null);
  const [progressValue, setProgressValue] = useState(0);
  const [error, setError] = useState<Error | null>(null);
  const [loading, setLoading] = useState(false);

  const retry = useCallback(async () => {
    if (!file) return;
    if ('size' in file && file.size > MAX_BYTES)
      return setError(new Error(translate('file_size_error')));
    setError(null);
    setLoading(true);
    try {
      const { attachment } = await uploadFile<{ attachment?: Attachment }>({
        file,
        uploadRelativePath: ATTACHMENT_ENDPOINT,
        fileKey: 'attachment',
        onUploadProgress: ({ loaded, total }) =>
          setProgressValue(total ? Math.round((100 * loaded) / total) : 0),
      });
      if (!attachment) throw new Error('Upload failed');
      setData(attachment);
    } catch (cause) {
      setError(new Error(refusalReason(cause) ?? translate('file_upload_error'), { cause }));
    }
    setLoading(false);
  }, [file, translate]);

  // Strict mode runs effects twice, which must not upload twice.
  const started = useRef<typeof file>(undefined);
  useEffect(() => {
    if (started.current === file) return;
    started.current = file;
    void retry();
  }, [file, retry]);

  return { data, progressValue, error, loading, retry };
}
