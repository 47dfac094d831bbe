import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { lazy } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import { useProcessedAttachment } from 'app/vantor/hooks/attachments/useProcessedAttachment';
import { styled, T6 } from 'lib/styling';
import { Suspense } from 'react';
import { usePostContextState } from '../../../../PostContext/PostContext';
import { type FileDetails, fileDetails } from '../../FileItem';
import { CoverIndicator } from '../CoverIndicator';
import { ProvisionedVideo } from './ProvisionedVideo';
import { videoBox } from './videoBox';

const ThumbnailPicker = lazy(() => import('./ThumbnailPicker'));

interface VideoPreviewProps {
  src: string;
  attachmentId: number;
  /** Defaults to the first thumbnail. */
  selectedThumbnail?: string | null;
  typeSpecificProps: FileDetails;
  isCover?: boolean;
  isEditMode?: boolean;
  onThumbnailChange?: (url: string) => void;
}

/** A video, or a placeholder while the server is still processing it. */
export function VideoPreview({
  src,
  attachmentId,
  selectedThumbnail,
  typeSpecificProps,
  isCover,
  isEditMode,
  onThumbnailChange,
}: VideoPreviewProps) {
  const { saved } = usePostContextState();
  const { isMobile } = useMobileDesktopMedia();
  const latest = useProcessedAttachment({
    attachmentId,
    skip: !typeSpecificProps.processing,
  });
  const newest = latest ? fileDetails(latest) : typeSpecificProps;
  const { thumbnails = [] } = newest;
  const poster = selectedThumbnail || thumbnails[0];
  return (
    <Box style={videoBox(newest, isMobile)}>
      {newest.processing ? (
        <Waiting role="status">
          <Translate id="video_processing" />
        </Waiting>
      ) : (
        <ProvisionedVideo
          src={src}
          selectedThumbnail={poster}
          attachmentId={attachmentId}
          postId={saved?.id}
          typeSpecificProps={newest}
        />
      )}
      <CoverIndicator isCover={isCover} />
      {isEditMode && thumbnails.length > 0 && !newest.processing && (
        <Suspense>
          <ThumbnailPicker thumbnails={thumbnails} selected={poster} onChange={onThumbnailChange} />
        </Suspense>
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
