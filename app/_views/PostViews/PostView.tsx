import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostContextProvider } from 'app/_components/Post/PostContext/PostContextProvider';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { RequiredFieldsContextProvider } from 'app/_components/Post/PostFormFields/RequiredFieldsContext';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { styled } from 'lib/styling';
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { ActionButtonsVisibilityContextProvider } from './ActionButtonsVisibilityContext';
import { CommentsNavigationContextProvider } from './CommentsNavigationContext';
import { PullablePostDetailsComponent } from './PullablePostDetailsComponent';
import { useObservedSize } from './useObservedSize';

interface PostViewProps {
  post: KnownPost | null;
  loading: boolean;
  error?: unknown;
  refetch: () => unknown;
  /** Takes the place of a post that was deleted or closed to the member. Its editor stays. */
  gone: ReactNode;
}

const AT_ONCE = { duration: 0, align: 'top', offset: 20 } as const;

/** Sets up a post's context providers and page layout. */
export function PostView({ post, loading, error, refetch, gone }: PostViewProps) {
  const [showFooter, setShowFooter] = useState(false);
  const size = useObservedSize(({ height }) => {
    if (height > window.innerHeight) setShowFooter(true);
  });
  const page = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    // Reset the previous post's scroll position before the first paint.
    if (page.current) scrollIntoView(page.current, AT_ONCE);
  }, []);
  return (
    <Page ref={page}>
      <div ref={size}>
        <PostContextProvider
          mode={PostMode.view}
          savedPost={post}
          loading={loading}
          error={error}
          refetchPost={refetch}
        >
          {gone}
          <UnlessGone isGone={Boolean(gone)}>
            <ActionButtonsVisibilityContextProvider>
              <RequiredFieldsContextProvider>
                <CommentsNavigationContextProvider>
                  <PullablePostDetailsComponent showFooter={showFooter} />
                </CommentsNavigationContextProvider>
              </RequiredFieldsContextProvider>
            </ActionButtonsVisibilityContextProvider>
          </UnlessGone>
        </PostContextProvider>
      </div>
    </Page>
  );
}

function UnlessGone({ isGone, children }: { isGone: boolean; children: ReactNode }) {
  const { mode } = usePostContextState();
  return (!isGone || mode === PostMode.edit) && children;
}

const Page = styled.div`
  margin: 0 auto;
  padding-bottom: 10rem;
  min-width: min(20rem, 100%);
  max-width: 50rem;
  user-select: text;
`;
