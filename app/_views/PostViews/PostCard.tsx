import { useInFlightAttachments } from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { keepEdit } from 'app/_components/Post/PostContext/keptPost';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { lazy } from 'app/_helpers/lazy';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { PostLanguageTranslator } from 'app/plugins/PostLanguageTranslator/PostLanguageTranslator';
import { PostPrinter } from 'app/plugins/PostPrinter/PostPrinter';
import type { Printable } from 'app/plugins/PostPrinter/usePostPrinter';
import { PostShareButton } from 'app/plugins/PostShareButton/PostShareButton';
import { SalesBoostPostView } from 'app/plugins/SalesBoost/SalesBoostPostView';
import { ShowApproval } from 'app/plugins/ShowApproval/ShowApproval';
import { SpecializedExtraAcknowledge } from 'app/plugins/SpecializedExtraAcknowledge/SpecializedExtraAcknowledge';
import { Skeleton } from 'lib/components/Skeleton';
import { styled } from 'lib/styling';
import { memo, Suspense, useEffect, useRef } from 'react';
import { MaxWidthContainer } from './MaxWidthContainer';
import { PostBody } from './PostBody';
import { PostFooter } from './PostFooter/PostFooter';
import { PostHeader } from './PostHeader/PostHeader';
import { PostLabel } from './PostLabel';

const PublishButtons = lazy(() => import('./PublishButtons'));

const SCROLL = { duration: 250, align: 'top', offset: 20 } as const;

/** A post's header, body and footer. Memoised, so that it doesn't re-render with its parents. */
export const PostCard = memo(({ printableContentRef }: Printable) => {
  const { mode, saved, shouldScrollUp } = usePostContextState();
  const { isDesktop } = useMobileDesktopMedia();
  const isRead = mode === PostMode.view;
  const card = useRef<HTMLElement>(null);
  useEffect(() => {
    if (shouldScrollUp && card.current) scrollIntoView(card.current, SCROLL);
  }, [shouldScrollUp]);

  return (
    <Card ref={card}>
      <PostLabel />
      <Contents>
        {isRead && <PostLanguageTranslator />}
        <PostHeader />
        {saved && <PostShareButton />}
        <PostBody />
        {isRead && saved?.form && (
          <>
            <SalesBoostPostView postId={saved.id} />
            <ShowApproval />
            <PostPrinter printableContentRef={printableContentRef} />
            {!isDesktop && <SpecializedExtraAcknowledge />}
          </>
        )}
        {mode === PostMode.edit && <EditGuard />}
        {mode === PostMode.edit && (
          <Suspense fallback={<Skeleton width="100%" height="2.5rem" />}>
            <PublishButtons />
          </Suspense>
        )}
        {saved && <PostFooter />}
      </Contents>
    </Card>
  );
});

/** Not part of the save bar: the member may type and leave before that has loaded. */
function EditGuard() {
  const post = usePostContextState();
  const { hasPendingFileUploads } = useInFlightAttachments();
  useUnsavedWork(post.isPostEdited, { keep: keepEdit(post) });
  useUnsavedWork(hasPendingFileUploads);
  return null;
}

const Card = styled.article`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Contents = styled(MaxWidthContainer)`
  box-sizing: border-box;
  padding: 0 0.75rem 0.75rem;
`;
