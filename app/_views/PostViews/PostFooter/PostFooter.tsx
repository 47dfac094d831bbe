import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { Translate } from 'app/_translate';
import { SpecializedExtraAcknowledge } from 'app/plugins/SpecializedExtraAcknowledge/SpecializedExtraAcknowledge';
import { WhoViewedDownloader } from 'app/plugins/WhoViewedDownloader/WhoViewedDownloader';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { usePostViewsAndUnreads } from 'app/vantor/hooks/posts/query/usePostViewsAndUnreads';
import { usePostViewsCount } from 'app/vantor/hooks/posts/query/usePostViewsCount';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { useContinueDraft } from '../useContinueDraft';
import { CommentsButton } from './CommentsButton';
import { PostLikesWidget } from './PostLikesWidget';
import { FooterButton, ScheduledPostActions } from './ScheduledPostActions';
import { ViewsWidget } from './ViewsWidget';

/** The row below a post, with its views, likes and comments, or the actions of a scheduled post. */
export function PostFooter() {
  const { mode, saved, isScheduledPost, isUnpublished } = usePostContextState();
  // Wait for the form, or the footer would jump down when the fields render.
  const { data: form } = useForm({ formId: saved?.form?.id });
  const { isDesktop } = useMobileDesktopMedia();
  if (mode !== PostMode.view || !saved?.id || !form) return null;
  if (isUnpublished)
    return <Row>{isScheduledPost ? <ScheduledPostActions /> : <ContinueDraftButton />}</Row>;
  return (
    <Row>
      {isDesktop && <SpecializedExtraAcknowledge />}
      <PostViewsWidget postId={saved.id} />
      <PostLikesWidget />
      {!saved.prohibitComments && !saved.archived && (
        <CommentsButton totalComments={saved.totalComments} />
      )}
    </Row>
  );
}

function PostViewsWidget({ postId }: { postId: number }) {
  const { data: count } = usePostViewsCount({ postId }, 'network-only');
  return (
    <ViewsWidget id={postId} viewsCount={count} useViewsUnreadsHook={usePostViewsAndUnreads}>
      <WhoViewedDownloader />
    </ViewsWidget>
  );
}

function ContinueDraftButton() {
  const continueDraft = useContinueDraft();
  return (
    <FooterButton secondary width="auto" onClick={continueDraft}>
      <Translate id="continue_draft" />
      <Glyph icon={faPencil} />
    </FooterButton>
  );
}

const Row = styled.footer`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
  min-height: 2.5rem;
`;
