/*
 * Loads the file editor on demand, with a skeleton of the dropzone's height in its place until
 * then, and adds the shared cover choice to the props it was given.
 */
import { lazy } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import { Skeleton } from 'lib/components/Skeleton';
import { Suspense } from 'react';
import { dropzoneHeight } from './fieldTypes/FileAttachments/dropzoneHeight';
import type { FileAttachmentsAddEditModeProps } from './fieldTypes/FileAttachments/FileAttachmentsAddEditMode';
import { usePostCoverContext } from './PostCoverContext';
import { useSalesBoostPlugin } from './useSalesBoostPlugin';

const FileAttachmentsAddEditMode = lazy(
  () => import('./fieldTypes/FileAttachments/FileAttachmentsAddEditMode'),
);

/** The file editor of a post, whose files can become the cover. */
export function PostFileAttachmentsAddEditMode(props: FileAttachmentsAddEditModeProps) {
  // Undefined outside a post, and spreading that adds no props.
  const cover = usePostCoverContext();
  const isSalesPost = useSalesBoostPlugin().isSalesBoostPluginActive;
  // Translated for other posts too, as a hook can't be called conditionally.
  const header = useTranslate({ id: 'add_a_header' });
  return (
    <Suspense fallback={<Skeleton width="100%" height={dropzoneHeight()} />}>
      <FileAttachmentsAddEditMode {...props} {...cover} placeholder={isSalesPost ? header : ''} />
    </Suspense>
  );
}
