import { usePostContextState } from 'app/_components/Post';
import { useIsAllowedToEdit } from '../useIsAllowedToEdit';
import { EditButton } from './EditButton';
import { PostSubscribeButton } from './PostSubscribeButton';
import { ScheduledPostHeader } from './ScheduledPostHeader';

/** What a reader can do with a post. */
export function HeaderActions({ withText }: { withText: boolean }) {
  const { saved, isScheduledPost } = usePostContextState();
  const isAllowedToEdit = useIsAllowedToEdit();
  if (isScheduledPost) return <ScheduledPostHeader />;
  // A list doesn't know whether the member follows the post, so the buttons wait and come together.
  if (!saved || saved.archived || saved.subscribed === undefined) return null;
  return (
    <>
      {isAllowedToEdit && <EditButton withText={withText} />}
      <PostSubscribeButton postId={saved.id} subscribed={saved.subscribed} withText={withText} />
    </>
  );
}
