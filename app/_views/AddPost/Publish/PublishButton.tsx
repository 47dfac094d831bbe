import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PublishButtonWithScheduledMenu } from 'app/_components/Post/PublishMenu/PublishButtonWithScheduledMenu';
import { Translate } from 'app/_translate';
import { PostListType, postListKey } from 'app/vantor/hooks/posts/query/postListRequest';
import { useScheduledPostsEnabled } from 'app/vantor/hooks/settings/useScheduledPostsEnabled';
import { Button } from 'lib/ui';
import { PublishAction } from './PublishAction';
import type { Published } from './usePublishPostWithinPostContext';

const destination = ({ postId, roomId }: Published) => ({
  url: `/rooms/${roomId}/posts/${postId}`,
  lists: [postListKey({ type: PostListType.rooms, id: roomId ?? undefined }), PostListType.home],
});

/** Publishes a post in its room, and offers to schedule it instead. */
export function PublishButton() {
  const { saved, errorSaving, state } = usePostContextState();
  const canSchedule = useScheduledPostsEnabled();
  // If the draft could not be created, publishing is the way to try again. A post that came with its
  // title may be published as it is, without ever having been a draft.
  const disabled = !saved && !errorSaving && !state.presets?.title;
  return (
    <PublishAction destination={destination}>
      {(props) => {
        const button = (
          <Button center disabled={disabled} {...props}>
            <Translate id="publish" />
          </Button>
        );
        if (!canSchedule) return button;
        return <PublishButtonWithScheduledMenu fullWidth PublishButtonComponent={button} />;
      }}
    </PublishAction>
  );
}
