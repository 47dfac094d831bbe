import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { archiveUrl } from 'app/_components/Post/archiveUrl';
import { FileAttachmentsViewMode } from 'app/_components/Post/fieldTypes/FileAttachments/FileAttachmentsViewMode';
import { translateFileIntoFileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';

/** A comment's text and files, read-only. */
export function CommentContentViewMode({
  comment: { id, postId, content },
}: {
  comment: PostComment;
}) {
  return (
    <>
      <MessageHTMLContent textContent={content.body} inlineAttachments={content.attachments} />
      <FileAttachmentsViewMode
        showTopSummary
        showViewReport
        fileItems={translateFileIntoFileItem(content.attachments)}
        attachmentDownloadUrl={() => archiveUrl(postId, id)}
      />
    </>
  );
}
