/*
 * Shows a post's files in an editor, or as a plain list when the mode is view. Both take the files
 * from the global attachment context, and the editor also looks at uploads in flight to decide
 * whether it appears. A closed form hides the list altogether, but the editor only as long as
 * there has been no file to edit.
 */
import { styled } from 'lib/styling';
import { useState } from 'react';
import { archiveUrl } from './archiveUrl';
import { FileAttachmentsViewMode } from './fieldTypes/FileAttachments/FileAttachmentsViewMode';
import { translateFileIntoFileItem } from './fieldTypes/FileAttachments/FileItem';
import { useGlobalAttachmentContext } from './GlobalAttachments/GlobalAttachmentsContext';
import { useInFlightAttachments } from './InFlightAttachments/InFlightAttachmentsContext';
import { uploadsOf } from './InFlightAttachments/pendingUploads';
import { usePostContextState } from './PostContext/PostContext';
import { PostMode } from './PostContext/types';
import { PostFileAttachmentsAddEditMode } from './PostFileAttachmentsAddEditMode';
import { ValidationWrapper } from './PostFormFields/ValidationWrapper';

interface PostFileAttachmentsProps {
  /** The form has no such files. Those that a post has from before are only shown to its author. */
  isClosed?: boolean;
}

/** Files attached to the post itself rather than to a field. */
export function PostFileAttachments({ isClosed = false }: PostFileAttachmentsProps) {
  const { mode } = usePostContextState();
  if (mode !== PostMode.view) return <EditedFiles isClosed={isClosed} />;
  return isClosed ? null : <ViewedFiles />;
}

function EditedFiles({ isClosed }: Required<PostFileAttachmentsProps>) {
  const attachments = useGlobalAttachmentContext();
  const { pendingFileItems } = useInFlightAttachments();
  // Inline files don't count: if a closed form's post has no others and no pending upload, the
  // editor stays away.
  const hasFiles =
    attachments?.allAttachments.some(({ inline }) => !inline) ||
    uploadsOf(pendingFileItems).length > 0;
  // The last file that was removed can still be restored.
  const [isShown, setShown] = useState(false);
  // Goes from false to true only, until the component unmounts. With a closed form and one file,
  // removing the file makes `hasFiles` false, yet the editor remains. State may be set during
  // render here because the `isShown` check stops the next pass from setting it again.
  if (!isShown && (hasFiles || !isClosed)) setShown(true);
  if (!isShown) return null;
  return (
    <Block>
      <ValidationWrapper inputName="attachments">
        <PostFileAttachmentsAddEditMode
          isClosed={isClosed}
          fileItems={translateFileIntoFileItem(attachments?.allAttachments)}
          onChange={attachments?.onChange}
          onRemoveFile={attachments?.onRemoveFile}
        />
      </ValidationWrapper>
    </Block>
  );
}

function ViewedFiles() {
  const { saved } = usePostContextState();
  const attachments = useGlobalAttachmentContext();
  // The archive's address needs the id of a stored post.
  if (!saved) return null;
  return (
    <Block>
      <FileAttachmentsViewMode
        showTopSummary
        showViewReport
        fileItems={translateFileIntoFileItem(attachments?.allAttachments)}
        attachmentDownloadUrl={() => archiveUrl(saved.id)}
      />
    </Block>
  );
}

const Block = styled.div`
  margin-bottom: 0.5rem;
`;
