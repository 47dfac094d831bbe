/*
 * Shows a file's card while it is being uploaded, with a local preview for images. The actual
 * sending is done by `UploadProgress`, which is mounted inside the card and gets the same
 * callbacks. Once `saved` is set, that component shows a full line and sends nothing.
 */
import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { fileSize } from 'app/_components/File/fileSize';
import { getPreviewUrl } from 'app/_helpers/getPreviewUrl';
import { useTranslate } from 'app/_translate';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { Icon } from 'lib/components/Icon';
import { plainName } from 'lib/plainName';
import { useLayoutEffect, useState } from 'react';
import type { PendingFileItem } from '../../../InFlightAttachments/pendingUploads';
import { Card, OuterBox } from './cardParts';
import { FileHeader } from './FileHeader';
import { localFileKind } from './fileKind';
import { ImagePreview } from './ImagePreview';
import { UploadProgress } from './UploadProgress';

interface PendingFilePreviewProps {
  upload: PendingFileItem;
  onFileUploaded: (attachment: Attachment) => void;
  /**
   * Called both by the bin in the header and by the cancel button that appears after a failed
   * upload.
   */
  onCancel: () => void;
}

/** A file's card from the drop until it joins its list. */
export function PendingFilePreview({
  upload: { file, saved },
  ...callbacks
}: PendingFilePreviewProps) {
  const { icon, hasImagePreview } = localFileKind(file);
  const name = plainName(file.name);
  const remove = useTranslate({ id: 'remove_named', extraProps: { name } });
  const [src, setSrc] = useState<string>();
  // A layout effect sets the URL before the browser paints, so the card doesn't first appear
  // without its image and then jump. The cleanup revokes the URL when the file changes or the card
  // unmounts; otherwise the browser would hold on to the image data.
  useLayoutEffect(() => {
    if (!hasImagePreview) return;
    const url = getPreviewUrl(file);
    setSrc(url);
    return () => URL.revokeObjectURL(url);
  }, [file, hasImagePreview]);

  // A `MediaFile` may come without a size, in which case the header gets null instead of a
  // formatted one.
  return (
    <OuterBox isHighlighted={false} role="group" aria-label={name}>
      <Card>
        {src && (
          <div className="preview">
            <ImagePreview src={src} name={name} />
          </div>
        )}
        <FileHeader icon={icon} name={name} size={'size' in file ? fileSize(file.size) : null}>
          <Icon icon={faTrashCan} title={remove} onClick={callbacks.onCancel} />
        </FileHeader>
        <UploadProgress file={file} isFinished={Boolean(saved)} {...callbacks} />
      </Card>
    </OuterBox>
  );
}
