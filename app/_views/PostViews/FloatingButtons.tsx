import { faComment, faShare } from '@fortawesome/free-solid-svg-icons';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useCommentsNavigation } from './CommentsNavigationContext';
import { EditButton } from './PostHeader/EditButton';
import { PostSubscribeButton } from './PostHeader/PostSubscribeButton';
import { PostMoreButton } from './PostMenu/PostMoreButton';
import { useSharePost } from './postActionHooks/useSharePost';
import { useIsAllowedToEdit } from './useIsAllowedToEdit';

/** The content of `PostFloatingActions`, loaded when it first shows. */
export default function FloatingButtons({ post }: { post: KnownPost }) {
  const { translate } = useTranslation();
  const { createPrivateMessageWithShareLink } = useSharePost({ post });
  const { scrollIntoView } = useCommentsNavigation();
  const isAllowedToEdit = useIsAllowedToEdit();
  return (
    <>
      <Joined>
        <PostMoreButton post={post} isFloating />
        <Button
          secondary
          width="auto"
          rightIcon={faShare}
          aria-label={translate('share_this_post')}
          onClick={createPrivateMessageWithShareLink}
        />
        {!post.prohibitComments && (
          <Button
            secondary
            width="auto"
            rightIcon={faComment}
            aria-label={translate('write_a_comment')}
            onClick={scrollIntoView}
          />
        )}
      </Joined>
      {isAllowedToEdit && <EditButton withText={false} />}
      {!post.subscribed && (
        <Opaque>
          <PostSubscribeButton postId={post.id} subscribed={false} withText={false} />
        </Opaque>
      )}
    </>
  );
}

/** The subscribe button is transparent, and here it floats over text. */
const Opaque = styled.div`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
`;

const Joined = styled.div`
  display: flex;

  > button:not(:first-of-type) {
    border-start-start-radius: 0;
    border-end-start-radius: 0;
  }
  > button:not(:last-of-type) {
    border-start-end-radius: 0;
    border-end-end-radius: 0;
  }
`;
