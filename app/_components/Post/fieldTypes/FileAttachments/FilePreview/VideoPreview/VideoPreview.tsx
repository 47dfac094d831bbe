import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useAttachmentDoneProcessingSubscription } from 'app/vantor/hooks/attachments/useAttachmentDoneProcessingSubscription';
import { styled, T6 } from 'lib/styling';
import { usePostContextState } from '../../../../PostContext/PostContext';
import { type FileDetails, fileDetails } from '../../FileItem';
import { ProvisionedVideo } from './ProvisionedVideo';
import { videoBox } from './videoBox';

interface VideoPreviewProps {
  src: string;
  attachmentId: number;
  selectedThumbnail?: string;
  details: FileDetails;
}

/** A video in its place, or word that the server still works on it. */
export function VideoPreview({ attachmentId, details, ...video }: VideoPreviewProps) {
  const { saved } = usePostContextState();
  const { isMobile } = useMobileDesktopMedia();
  const { data: done } = useAttachmentDoneProcessingSubscription({
    attachmentId,
    skip: !details.processing,
  });
  const newest = done ? { ...details, ...fileDetails(done) } : details;
  return (
    <Box style={videoBox(newest, isMobile)}>
      {newest.processing ? (
        <Waiting>Video is processing</Waiting>
      ) : (
        <ProvisionedVideo
          {...video}
          attachmentId={attachmentId}
          postId={saved?.id}
          details={newest}
        />
      )}
    </Box>
  );
}

const Box = styled.div`
  position: relative;
  overflow: hidden;
  background: ${({ theme }) => theme.color.neutral[100]};
`;

const Waiting = styled(T6)`
  display: flex;
  align-items: center;
  justify-content: center;
  min-height: 10rem;
  height: 100%;
  background: ${({ theme }) => theme.color.neutral[200]};
`;
