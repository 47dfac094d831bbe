import { faExchangeAlt } from '@fortawesome/free-solid-svg-icons';
import { useHistory } from 'app/_helpers/history';
import { lazy } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { Glyph } from 'lib/components/Glyph';
import { styled, T5 } from 'lib/styling';
import { Suspense } from 'react';

const AppContentLink = lazy(() => import('app/_components/MessageHTMLContent/AppContentLink'));

interface WrongRoomPostDetailsProps {
  post: { id: number; room?: { id: number } | null };
}

/** Says that a post is not in the room that the URL names, and links to where it is. */
export function WrongRoomPostDetails({ post }: WrongRoomPostDetailsProps) {
  const { pathname } = useHistory().location;
  const path = post.room
    ? `/rooms/${post.room.id}/posts/${post.id}`
    : pathname.slice(0, Math.max(pathname.indexOf('/posts'), 0));
  return (
    <ErrorBoundary>
      <Card>
        <Exchange icon={faExchangeAlt} />
        <T5 as="p">
          <Translate id="moved_post_message" />
        </T5>
        <Suspense>{path && <AppContentLink path={path} />}</Suspense>
      </Card>
    </ErrorBoundary>
  );
}

const Card = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 1rem;
  box-sizing: border-box;
  width: 37.5rem;
  max-width: 100%;
  margin: 0 auto;
  padding: 2rem 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  text-align: center;

  p {
    margin: 0;
  }
`;

const Exchange = styled(Glyph)`
  color: var(--accent);
  font-size: 3rem;
`;
