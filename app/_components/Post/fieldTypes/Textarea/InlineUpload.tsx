/*
 * Shows an image's thumbnail next to its upload progress, or next to the error with ways to retry
 * or cancel. While mounted, it keeps the file registered among the in-flight attachments. The
 * finished attachment is handed to the parent, which also takes the image out of the text on
 * cancel.
 */
import { Progress } from 'app/_components/FormElements/Progress';
import { Translate, useTranslate } from 'app/_translate';
import { useUploadFileWithProgress } from 'app/vantor/hooks/attachments/useUploadFileWithProgress';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { styled, T6 } from 'lib/styling';
import { useEffect, useEffectEvent } from 'react';
import { useInFlightAttachments } from '../../InFlightAttachments/InFlightAttachmentsContext';
import { UploadProgressManagement } from '../FileAttachments/FilePreview/UploadProgressManagement';
import type { LocalImage } from './useInlineImages';

interface InlineUploadProps {
  inlineFile: LocalImage;
  onFileUploaded: (attachment: Attachment, inlineFile: LocalImage) => void;
  onCancel: (inlineFile: LocalImage) => void;
}

/** Uploads one inline image and shows its progress. Publishing waits while this is mounted. */
export function InlineUpload({ inlineFile, onFileUploaded, onCancel }: InlineUploadProps) {
  const { id, file, blobUrl } = inlineFile;
  const { data, error, progressValue, retry } = useUploadFileWithProgress({ file });
  const { addPendingFileItems, removePendingFileItem } = useInFlightAttachments();
  const label = useTranslate({ id: 'inline_image_upload' });

  useEffect(() => {
    if (file) addPendingFileItems([{ id, file, inline: true }]);
    // Runs on unmount and before a changed file is registered, so neither a finished nor a
    // cancelled upload stays pending.
    return () => removePendingFileItem(id);
  }, [id, file, addPendingFileItems, removePendingFileItem]);

  // An effect event sees the current image and callback without being a dependency. Otherwise a
  // new image object from the parent would run the effect again and report the same attachment
  // twice.
  const finish = useEffectEvent((attachment: Attachment) => onFileUploaded(attachment, inlineFile));
  useEffect(() => {
    if (data) finish(data);
  }, [data]);

  // From 100 on there is no more progress to measure, but the attachment may still be on its way,
  // so the bar becomes indeterminate.
  const isProcessing = progressValue >= 100;
  return (
    <Box role="group" aria-label={label}>
      <Thumbnail src={blobUrl} alt="" />
      <Status>
        {error ? (
          <UploadProgressManagement
            error={error}
            retry={retry}
            onCancel={() => onCancel(inlineFile)}
          />
        ) : (
          <>
            {isProcessing && (
              <T6>
                <Translate id="attachment_processing" />
              </T6>
            )}
            <Progress
              aria-label={label}
              variant={isProcessing ? 'indeterminate' : 'determinate'}
              value={progressValue}
            />
          </>
        )}
      </Status>
    </Box>
  );
}

const Box = styled.div`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  padding: 0.5rem 0.75rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.5rem;
  background: ${({ theme }) => theme.color.white};
`;

const Thumbnail = styled.img`
  width: 2rem;
  height: 2rem;
  border-radius: 0.25rem;
  object-fit: cover;
`;

/**
 * Without the zero minimum, long content would keep this flex item from shrinking.
 */
const Status = styled.div`
  flex: 1;
  min-width: 0;
`;
