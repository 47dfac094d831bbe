import { usePostContextState } from 'app/_components/Post';
import { useIsAllowedToEdit } from '../useIsAllowedToEdit';
import { EditButton } from './EditButton';
import { PostSubscribeButton } from './PostSubscribeButton';
import { ScheduledPostHeader } from './ScheduledPostHeader';

/** The edit and follow buttons in a post's header. */
export function HeaderActions({ withText }: { withText: boolean }) {
  const { saved, isScheduledPost } = usePostContextState();
  const isAllowedToEdit = useIsAllowedToEdit();
  if (isScheduledPost) return <ScheduledPostHeader />;
  // List data lacks `subscribed`. Wait for the full post, so that the buttons appear together.
  if (!saved || saved.archived || saved.subscribed === undefined) return null;
  return (
    <>
      {isAllowedToEdit && <EditButton withText={withText} />}
      <PostSubscribeButton postId={saved.id} subscribed={saved.subscribed} withText={withText} />
    </>
  );
}
