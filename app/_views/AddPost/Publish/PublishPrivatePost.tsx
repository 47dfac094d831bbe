import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { Button } from 'lib/ui';
import { PublishAction } from './PublishAction';
import type { Published } from './usePublishPostWithinPostContext';

const destination = ({ postId }: Published) => ({
  url: `${routes.privatePosts}/${postId}`,
  lists: [PostListType.privatePosts],
});

/** Sends a private post. It stays enabled during an autosave, which would swallow the press. */
export const PublishPrivatePost = () => (
  <PublishAction destination={destination}>
    {(props) => (
      <Button rightIcon={faChevronRight} {...props}>
        <Translate id="publish" />
      </Button>
    )}
  </PublishAction>
);
