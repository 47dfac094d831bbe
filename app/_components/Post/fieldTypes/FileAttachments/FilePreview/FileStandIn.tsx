/*
 * Draws a file's card with the same boxes, icon and texts as the full one, but with no handlers,
 * hooks or player. An image is loaded lazily in a box sized from its stored dimensions, and a
 * video is just an empty box styled by `videoBox`.
 */
import { imageBox } from 'app/_components/ImagePreloader/ImagePreloader';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { isMobileDevice } from 'lib/device';
import { styled, T6 } from 'lib/styling';
import { memo } from 'react';
import { fileDetails } from '../FileItem';
import { Caption, Card, captionBox, OuterBox } from './cardParts';
import { FileHeader } from './FileHeader';
import { fileKind } from './fileKind';
import { videoBox } from './VideoPreview/videoBox';

interface FileStandInProps {
  file: Attachment;
  /**
   * Follows the editor's card: the name shows even beside a preview, and the caption box is there
   * even without a note. In view mode a previewed file has no name, and an empty note leaves no
   * box.
   */
  isEditMode?: boolean;
}

/** A file's card without its controls, for `MountWhenSeen`. */
export const FileStandIn = memo(function FileStandIn({ file, isEditMode }: FileStandInProps) {
  const { icon, imageUrl, videoUrl } = fileKind(file);
  const details = fileDetails(file);
  const [width, height] = [Number(details.width), Number(details.height)];
  return (
    <OuterBox isHighlighted={false}>
      <Card>
        {imageUrl && (
          <div className="preview">
            <Picture src={imageUrl} alt="" loading="lazy" style={imageBox({ width, height })} />
          </div>
        )}
        {videoUrl && <div className="preview" style={videoBox(details, isMobileDevice())} />}
        <FileHeader
          icon={icon}
          name={isEditMode || !(imageUrl || videoUrl) ? file.name : ''}
          size={file.size}
        />
        {isEditMode ? (
          <CaptionBox>{file.note}</CaptionBox>
        ) : (
          file.note && <Caption>{file.note}</Caption>
        )}
      </Card>
    </OuterBox>
  );
});

const Picture = styled.img`
  display: block;
  margin: 0 auto;
  max-width: 100%;
  object-fit: contain;
`;

/**
 * The minimum height keeps the box open when there is no note, since the editor's caption field
 * takes up space even when empty.
 */
const CaptionBox = styled(T6)`
  ${captionBox}
  min-height: 2rem;
`;
