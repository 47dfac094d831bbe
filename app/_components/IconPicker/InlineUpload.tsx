/*
 * Sends one file to the server while mounted and turns the hook's state into a percentage, a
 * processing notice, an error banner or nothing. The result goes to the parent through an effect,
 * and the parent gets back the same `inlineFile` object it passed in, so it can tell which file
 * the attachment belongs to.
 */
import { Progress } from 'app/_components/FormElements/Progress';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUploadFileWithProgress } from 'app/vantor/hooks/attachments/useUploadFileWithProgress';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { refusalReason } from 'app/vantor/hooks/shared/isServerRejection';
import { styled, T6 } from 'lib/styling';
import { white } from 'lib/theme/themed';
import { ErrorBanner } from 'lib/ui';
import { useEffect, useEffectEvent } from 'react';

interface InlineUploadProps {
  inlineFile: { file: File };
  onFileUploaded: (attachment: Attachment, inlineFile: { file: File }) => void;
  onError?: () => void;
}

/** Uploads a file on mount and floats its progress over the field. Give each file its own key. */
export function InlineUpload({ inlineFile, onFileUploaded, onError }: InlineUploadProps) {
  const { translate } = useTranslation();
  const { data, error, progressValue } = useUploadFileWithProgress(inlineFile);
  const label = useTranslate({ id: 'icon_uploading' });

  // An effect event reads the callbacks and file of the latest render, so a parent that passes new
  // inline functions does not make the effect run and report again. With both `data` and `error`
  // set, success wins.
  const report = useEffectEvent(() => (data ? onFileUploaded(data, inlineFile) : onError?.()));
  useEffect(() => {
    if (data || error) report();
  }, [data, error]);

  if (data) return null;
  if (error)
    return <Failure>{refusalReason(error.cause) ?? translate('inline_upload_failed')}</Failure>;
  // At 100 without `data`, the answer is still outstanding, so the bar turns indeterminate; at 99
  // it still reads "99%".
  const isProcessing = progressValue === 100;
  return (
    <Box>
      <T6>{isProcessing ? translate('attachment_processing') : `${progressValue}%`}</T6>
      <Progress
        aria-label={label}
        variant={isProcessing ? 'indeterminate' : 'determinate'}
        value={progressValue}
      />
    </Box>
  );
}

const Failure = styled(ErrorBanner)`
  max-width: none;
  margin-top: 0.5rem;
`;

const Box = styled.div`
  position: absolute;
  top: 50%;
  left: 50%;
  z-index: 2;
  display: grid;
  gap: 0.5rem;
  box-sizing: border-box;
  min-width: min(20rem, 100%);
  padding: 1rem;
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.big};
  transform: translate(-50%, -50%);
`;
