import { useTranslate } from 'app/_translate';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { Skeleton } from 'lib/components/Skeleton';
import { lazy, Suspense } from 'react';
import { dropzoneHeight } from './fieldTypes/FileAttachments/dropzoneHeight';
import type { FileAttachmentsAddEditModeProps } from './fieldTypes/FileAttachments/FileAttachmentsAddEditMode';
import { usePostContextState } from './PostContext/PostContext';
import { usePostCoverContext } from './PostCoverContext';

const FileAttachmentsAddEditMode = lazy(
  () => import('./fieldTypes/FileAttachments/FileAttachmentsAddEditMode'),
);

/** The file editor of a post, whose files can become the cover. */
export function PostFileAttachmentsAddEditMode(props: FileAttachmentsAddEditModeProps) {
  const { saved } = usePostContextState();
  const cover = usePostCoverContext();
  const { isPluginActive } = usePlugins({ type: PluginType.SalesBoost });
  const header = useTranslate({ id: 'add_a_header' });
  const isSalesPost = isPluginActive && saved?.form?.type === 'property_sales';
  return (
    <Suspense fallback={<Skeleton width="100%" height={dropzoneHeight()} />}>
      <FileAttachmentsAddEditMode {...props} {...cover} placeholder={isSalesPost ? header : ''} />
    </Suspense>
  );
}
