import { faAnglesUp } from '@fortawesome/free-solid-svg-icons';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { Translate, useTranslate } from 'app/_translate';
import { useCommentThread } from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { type MouseEvent, useState } from 'react';
import { flushSync } from 'react-dom';
import { MaxWidthContainer } from '../MaxWidthContainer';

/** The props of a button that loads the next older page under a parent. */
function useLoadButton(parentCommentId: number) {
  const { fetchMore } = useCommentThread();
  const { enqueueError } = useErrorSnackbar();
  const failure = useTranslate({ id: 'more_comments_not_loaded' });
  const [loading, setLoading] = useState(false);
  const onClick = useSingleFlight(async ({ currentTarget }: MouseEvent<HTMLElement>) => {
    const area = currentTarget.closest('li, section');
    setLoading(true);
    await fetchMore({ parentCommentId }).catch(() => enqueueError(failure));
    flushSync(() => setLoading(false));
    // The last page removes the button, so the focus moves on to the first comment.
    if (isFocusLost()) {
      area
        ?.querySelector<HTMLElement>('[data-comment-id] [role=group]')
        ?.focus({ preventScroll: true });
    }
  });
  return { loading, onClick };
}

export function LoadPreviousComments({ parentCommentId }: { parentCommentId: number }) {
  return (
    <Centered tertiary width="auto" rightIcon={faAnglesUp} {...useLoadButton(parentCommentId)}>
      <Translate id="load_previous_comments" />
    </Centered>
  );
}

interface LoadAllSubCommentsProps {
  commentId: number;
  /** Some replies are already shown. */
  loadMore: boolean;
}

export function LoadAllSubComments({ commentId, loadMore }: LoadAllSubCommentsProps) {
  return (
    <MaxWidthContainer>
      <Link tertiary width="auto" {...useLoadButton(commentId)}>
        <Translate id={loadMore ? 'load_more_replies' : 'load_replies'} />
      </Link>
    </MaxWidthContainer>
  );
}

const Centered = styled(Button)`
  margin: 0 auto;
  padding-left: 0.75rem;
`;

const Link = styled(Button)`
  margin-left: auto;
  padding: 0 0.75rem;
  height: 2rem;
`;
