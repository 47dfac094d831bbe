import { getMainDomain, getSessionKey, getSharedKey } from 'app/_helpers/auth/utils';
import { styled } from 'lib/styling';
import { FileAttachmentsViewMode, translateFileIntoFileItem } from './fieldTypes/FileAttachments';
import { PostMode, usePostContextState } from './PostContext';

/** The page is opened by the browser itself, so its address carries the keys; it is on the own server. */
const archiveUrl = (postId: number) =>
  `${getMainDomain()}/zip/${postId}/atoms.json?shared_key=${getSharedKey()}&session_key=${getSessionKey()}`;

/** The files that hang on a post as a whole. So far they can be read only. */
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
