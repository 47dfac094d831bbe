import { getMainDomain, getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';
import { styled } from 'lib/styling';
import { FileAttachmentsViewMode, translateFileIntoFileItem } from './fieldTypes/FileAttachments';
import { useGlobalAttachmentContext } from './GlobalAttachments/GlobalAttachmentsContext';
import { PostMode, usePostContextState } from './PostContext';
import { PostFileAttachmentsAddEditMode } from './PostFileAttachmentsAddEditMode';

/** The browser opens this URL directly, so it carries the session keys. It is our own server. */
const archiveUrl = (postId: number) =>
  `${getMainDomain()}/zip/${postId}/atoms.json?shared_key=${getSharedKey()}&session_key=${getSessionKey()}`;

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
        attachmentDownloadUrl={archiveUrl(saved.id)}
      />
    </Block>
  );
}

const Block = styled.div`
  margin-bottom: 0.5rem;
`;
