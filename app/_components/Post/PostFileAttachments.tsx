import { getMainDomain, getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';
import { styled } from 'lib/styling';
import { FileAttachmentsViewMode, translateFileIntoFileItem } from './fieldTypes/FileAttachments';
import { PostMode, usePostContextState } from './PostContext';

/** The browser opens this URL directly, so it carries the session keys. It is our own server. */
const archiveUrl = (postId: number) =>
  `${getMainDomain()}/zip/${postId}/atoms.json?shared_key=${getSharedKey()}&session_key=${getSessionKey()}`;

/** Files attached to the post itself rather than to a field. Read-only for now. */
export function PostFileAttachments() {
  const { mode, saved } = usePostContextState();
  if (mode !== PostMode.view || !saved) return null;
  return (
    <Block>
      <FileAttachmentsViewMode
        showTopSummary
        showViewReport
        fileItems={translateFileIntoFileItem(saved.content?.attachments)}
        attachmentDownloadUrl={archiveUrl(saved.id)}
      />
    </Block>
  );
}

const Block = styled.div`
  margin-bottom: 0.5rem;
`;
