import { faGem } from '@fortawesome/free-regular-svg-icons';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { Translate } from 'app/_translate';
import { GlobalCommentsDataContextProvider } from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { Glyph } from 'lib/components/Glyph';
import { decodeHTML } from 'lib/decodeHTML';
import { styled, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { useRef } from 'react';
import { GlobalCommentContextProvider } from './Comments/editing/GlobalCommentContext';
import { LoadingComments, PostComments } from './Comments/PostComments';
import { EnableCommentsToggle } from './EnableCommentsToggle';
import { PostCard } from './PostCard';

interface PostDetailsContentsProps {
  showFooter: boolean;
  refetchComments: boolean;
}

/** The post's card, with the archived notice above it and the comments and end marker below. */
export function PostDetailsContents({ showFooter, refetchComments }: PostDetailsContentsProps) {
  const { saved, loading } = usePostContextState();
  const contents = useRef<HTMLDivElement>(null);
  return (
    <div ref={contents}>
      {saved && <title>{decodeHTML(saved.content?.title ?? '')}</title>}
      {saved?.archived && (
        <Archived>
          <Translate id="archived_post_message" />
        </Archived>
      )}
      <PostCard printableContentRef={contents} />
      {saved ? (
        <ErrorBoundary key={saved.id}>
          <GlobalCommentsDataContextProvider postId={saved.id}>
            <GlobalCommentContextProvider postId={saved.id}>
              <PostComments post={saved} refetch={refetchComments} />
            </GlobalCommentContextProvider>
          </GlobalCommentsDataContextProvider>
        </ErrorBoundary>
      ) : (
        loading && <LoadingComments />
      )}
      {saved && !saved.archived && !saved.isPrivate && <EnableCommentsToggle postId={saved.id} />}
      {showFooter && (
        <End>
          <Glyph icon={faGem} />
          <T6>
            <Translate id="you_reached_the_end" />
          </T6>
        </End>
      )}
    </div>
  );
}

const Archived = styled(T6.withComponent('p'))`
  margin: 0 0 0.5rem;
  padding: 0.5rem 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const End = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.5rem;
  margin-top: 3rem;
  color: ${({ theme }) => theme.color.neutral[600]};

  svg {
    color: ${brandTextColor('primary')};
    font-size: 1.5rem;
  }
`;
