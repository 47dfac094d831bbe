import { uploadFile } from 'app/_helpers/uploadFile';
import { useTranslate } from 'app/_translate';
import type { MediaFile } from 'lib/bridge';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { Attachment } from '../posts/KnownPost';

export const ATTACHMENT_ENDPOINT = '/v2/attachments.json?status=draft';
const MAX_BYTES = 2_000_000_000;

type Failure = 'file_size_error' | 'file_upload_error';

/** Uploads `file` as a draft attachment as soon as it is given. Unmounting does not abort it. */
export function useUploadFileWithProgress({ file }: { file?: File | MediaFile | null }) {
  const [data, setData] = useState<Attachment | null>(null);
  const [progressValue, setProgressValue] = useState(0);
  const [failure, setFailure] = useState<Failure | null>(null);
  const [loading, setLoading] = useState(false);

  const retry = useCallback(async () => {
    if (!file) return;
    if ('size' in file && file.size > MAX_BYTES) return setFailure('file_size_error');
    setFailure(null);
    setLoading(true);
    const response = await uploadFile<{ attachment?: Attachment }>({
      file,
      uploadRelativePath: ATTACHMENT_ENDPOINT,
      fileKey: 'attachment',
      onUploadProgress: ({ loaded, total }) =>
        setProgressValue(total ? Math.round((100 * loaded) / total) : 0),
    }).catch(() => undefined);
    if (response?.attachment) setData(response.attachment);
    else setFailure('file_upload_error');
    setLoading(false);
  }, [file]);

  // Strict mode runs effects twice, which must not upload twice.
  const started = useRef<typeof file>(undefined);
  useEffect(() => {
    if (started.current === file) return;
    started.current = file;
    void retry();
  }, [file, retry]);

  const message = useTranslate({ id: failure ?? 'file_upload_error' });
  const error = useMemo(() => (failure ? new Error(message) : null), [failure, message]);
  return { data, progressValue, error, loading, retry };
}
