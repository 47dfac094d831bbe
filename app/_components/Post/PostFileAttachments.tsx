import { styled } from 'lib/styling';
import { archiveUrl } from './archiveUrl';
import { FileAttachmentsViewMode } from './fieldTypes/FileAttachments/FileAttachmentsViewMode';
import { translateFileIntoFileItem } from './fieldTypes/FileAttachments/FileItem';
import { useGlobalAttachmentContext } from './GlobalAttachments/GlobalAttachmentsContext';
import { usePostContextState } from './PostContext/PostContext';
import { PostMode } from './PostContext/types';
import { PostFileAttachmentsAddEditMode } from './PostFileAttachmentsAddEditMode';

/** Files attached to the post itself rather than to a field. */
export function PostFileAttachments() {
  const { mode, saved } = usePostContextState();
  const attachments = useGlobalAttachmentContext();
  const fileItems = translateFileIntoFileItem(attachments?.allAttachments);
  if (mode !== PostMode.view) {
    return (
      <Block>
        <PostFileAttachmentsAddEditMode
          fileItems={fileItems}
          onChange={attachments?.onChange}
          onRemoveFile={attachments?.onRemoveFile}
        />
      </Block>
    );
  }
  if (!saved) return null;
  return (
    <Block>
      <FileAttachmentsViewMode
        showTopSummary
        showViewReport
        fileItems={fileItems}
        attachmentDownloadUrl={() => archiveUrl(saved.id)}
      />
    </Block>
  );
}

const Block = styled.div`
  margin-bottom: 0.5rem;
`;
