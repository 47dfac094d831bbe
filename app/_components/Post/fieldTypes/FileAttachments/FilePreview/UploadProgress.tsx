/*
 * Sends one file and shows its progress, or the error with its choices if that fails. The hook
 * starts from the file it is given and returns progress, result and `retry`. When a result
 * arrives, it is announced to screen readers and then handed to the parent.
 */
import { Progress } from 'app/_components/FormElements/Progress';
import { announce } from 'app/_helpers/announce';
import { Translate, useTranslate } from 'app/_translate';
import { useUploadFileWithProgress } from 'app/vantor/hooks/attachments/useUploadFileWithProgress';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import type { MediaFile } from 'lib/bridge';
import { plainName } from 'lib/plainName';
import { styled, T7 } from 'lib/styling';
import { useEffect, useEffectEvent } from 'react';
import { UploadProgressManagement } from './UploadProgressManagement';

interface UploadProgressProps {
  file: File | MediaFile;
  /** Shows a full line and sends nothing, also after a remount. */
  isFinished?: boolean;
  onFileUploaded: (attachment: Attachment) => void;
  onCancel: () => void;
}

/** Uploads a file on mount and shows how that goes. */
export function UploadProgress({
  file,
  isFinished,
  onFileUploaded,
  onCancel,
}: UploadProgressProps) {
  // A finished upload passes null in place of the file, so a remounted card doesn't send it a
  // second time.
  const { data, progressValue, error, loading, retry } = useUploadFileWithProgress({
    file: isFinished ? null : file,
  });
  const extraProps = { name: plainName(file.name) };
  const label = useTranslate({ id: 'attachment_uploading', extraProps });
  const uploaded = useTranslate({ id: 'attachment_uploaded', extraProps });
  // An effect event sees the latest label and callback without being a dependency. If the effect
  // depended on them, a parent passing a new function on each render would get the same attachment
  // delivered again.
  const deliver = useEffectEvent((attachment: Attachment) => {
    announce(uploaded);
    onFileUploaded(attachment);
  });
  useEffect(() => {
    if (data) deliver(data);
  }, [data]);

  // At 100 with the request still open there is no further progress to measure, so the bar turns
  // indeterminate and a phrase says the file is being processed.
  const isProcessing = loading && progressValue === 100;
  return (
    <Box>
      {error ? (
        <UploadProgressManagement error={error} retry={retry} onCancel={onCancel} />
      ) : (
        <>
          {isProcessing && (
            <T7>
              <Translate id="attachment_processing" />
            </T7>
          )}
          <Progress
            aria-label={label}
            variant={isProcessing ? 'indeterminate' : 'determinate'}
            value={isFinished ? 100 : progressValue}
          />
        </>
      )}
    </Box>
  );
}

const Box = styled.div`
  padding: 0 0.5rem 0.5rem;
`;
