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
  typeSpecificProps: FileDetails;
}

/** A video, or a placeholder while the server is still processing it. */
export function VideoPreview({ attachmentId, typeSpecificProps, ...video }: VideoPreviewProps) {
  const { saved } = usePostContextState();
  const { isMobile } = useMobileDesktopMedia();
  const { data: done } = useAttachmentDoneProcessingSubscription({
    attachmentId,
    skip: !typeSpecificProps.processing,
  });
  const newest = done ? fileDetails(done) : typeSpecificProps;
  return (
    <Box style={videoBox(newest, isMobile)}>
      {newest.processing ? (
        <Waiting>Video is processing</Waiting>
      ) : (
        <ProvisionedVideo
          {...video}
          attachmentId={attachmentId}
          postId={saved?.id}
          typeSpecificProps={newest}
        />
      )}
    </Box>
  );
}

const Box = styled.div`
  position: relative;
  width: 100%;
  overflow: hidden;
  background: ${({ theme }) => theme.color.neutral[100]};

  /* A video of unknown size shrinks to fit; cut off, it would lose its controls. */
  & > *,
  & :is(video, img) {
    max-height: inherit;
  }
`;

const Waiting = styled(T6)`
  display: flex;
  align-items: center;
  justify-content: center;
  min-height: 10rem;
  height: 100%;
  background: ${({ theme }) => theme.color.neutral[200]};
`;
