import { InlineFile } from 'app/_components/File/InlineFile';
import { getPreviewUrl } from 'app/_helpers/getPreviewUrl';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { styled } from 'lib/styling';
import { useLayoutEffect, useMemo, useState } from 'react';
import { DropArea } from './DropArea';
import { getUniqueFiles } from './getUniqueFiles';
import { ImagePreview, type ImagePreviewOptions } from './ImagePreview';
import { UploadButton } from './UploadButton';

interface FileAttachmentProps extends ImagePreviewOptions {
  /** The chat to upload into. */
  roomId?: number;
  /** Without files, the dialog asks for some. */
  files?: readonly File[];
  hideUploadButton?: boolean;
  onFileCrop?: (image: File) => void;
  closeModal: () => void;
}

const PREVIEW_TYPES = ['image/jpeg', 'image/png', 'image/gif'];

/** An object URL that is revoked when the file changes or the dialog closes. */
function usePreviewUrl(file: File | undefined) {
  const [url, setUrl] = useState<string>();
  useLayoutEffect(() => {
    const created = file && getPreviewUrl(file);
    setUrl(created);
    if (created) return () => URL.revokeObjectURL(created);
  }, [file]);
  return url;
}

/** Collects files and uploads them into a chat; with `allowCrop`, crops an image for its opener. */
export default function FileAttachmentModalBody({
  roomId,
  files: givenFiles,
  hideUploadButton,
  onFileCrop,
  closeModal,
  ...preview
}: FileAttachmentProps) {
  const [taken, setTaken] = useResettingState(givenFiles);
  const files = useMemo(() => getUniqueFiles(taken ?? []), [taken]);
  // Any image can be cropped, or the dialog would be a dead end for a WebP or an SVG.
  const isShown = ({ type }: File) =>
    preview.allowCrop ? type.startsWith('image/') : PREVIEW_TYPES.includes(type);
  const image = taken?.length === 1 ? taken.find(isShown) : undefined;
  const previewUrl = usePreviewUrl(image);

  const handleCrop = (cropped: File) => {
    onFileCrop?.(cropped);
    closeModal();
  };

  const Body = preview.allowCrop ? CropBody : ChatBody;
  const fitsImage = image && preview.allowCrop && preview.width;
  return (
    <Body style={fitsImage ? { width: 'fit-content' } : undefined}>
      {!files.length && <DropArea onFiles={setTaken} />}
      {image && previewUrl && (
        <ImagePreview
          key={previewUrl}
          {...preview}
          previewUrl={previewUrl}
          fileName={image.name}
          onClick={() => setTaken([])}
          onFileCrop={handleCrop}
          closeModal={closeModal}
        />
      )}
      {!image && files.map(({ file, uuid }) => <InlineFile key={uuid} file={file} />)}
      {files.length > 0 && !hideUploadButton && roomId !== undefined && (
        <UploadButton roomId={roomId} files={files} closeModal={closeModal} />
      )}
    </Body>
  );
}

/** The padding keeps focus rings from being clipped by the scroll container. */
const ChatBody = styled.div`
  box-sizing: border-box;
  width: 28rem;
  max-width: calc(100vw - 3.25rem);
  max-height: 80vh;
  padding: 0.25rem;
  overflow: auto;
`;

/** Its dialog has no padding of its own. */
const CropBody = styled(ChatBody)`
  width: 36rem;
  max-width: calc(100vw - 2rem);
  padding: 1rem;
`;
