import { faComment } from '@fortawesome/free-solid-svg-icons';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useCommentsNavigation } from '../CommentsNavigationContext';

/** Shows the number of comments, and leads to the box for a new one. */
export function CommentsButton({ totalComments }: { totalComments?: number }) {
  const { translate } = useTranslation();
  const { commentOnPost } = useCommentsNavigation();
  return (
    <StyledButton
      width="auto"
      leftIcon={faComment}
      text={totalComments || translate('comment')}
      aria-label={
        totalComments ? translate('comments_count', { smart_count: totalComments }) : undefined
      }
      onClick={commentOnPost}
    />
  );
}

const StyledButton = styled(Button)`
  height: 2.25rem;
`;
