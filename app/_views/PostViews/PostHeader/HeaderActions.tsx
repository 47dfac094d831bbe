import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { Translate } from 'app/_translate';
import { useCallback } from 'react';
import { useVisibilityContext } from '../ActionButtonsVisibilityContext';
import { PostMoreButton } from '../PostMenu/PostMoreButton';
import { useIsAllowedToEdit } from '../useIsAllowedToEdit';
import { EditButton } from './EditButton';
import { PostSubscribeButton } from './PostSubscribeButton';
import { ScheduledPostHeader } from './ScheduledPostHeader';

/** Returns a callback ref that reports when its element enters or leaves the viewport. */
function useViewportObserver(report: (isInViewport: boolean) => void) {
  const latest = useLatest(report);
  return useCallback(
    (element: Element | null) => {
      if (!element) return;
      const observer = new IntersectionObserver((entries) => {
        const last = entries.at(-1);
        if (last) latest.current(last.isIntersecting);
      });
      observer.observe(element);
      return () => observer.disconnect();
    },
    [latest],
  );
}

/** The buttons in a post's header. While they are out of view, the floating ones show. */
export function HeaderActions({ withText }: { withText: boolean }) {
  const { saved, isScheduledPost, isUnpublished } = usePostContextState();
  const isAllowedToEdit = useIsAllowedToEdit();
  const floatingButtons = useVisibilityContext();
  const viewportRef = useViewportObserver((isInViewport) =>
    floatingButtons?.setVisible(!isInViewport),
  );
  if (isScheduledPost) return <ScheduledPostHeader />;
  if (isUnpublished) return <Translate id="draft" />;
  // List data lacks `subscribed`. Wait for the full post, so that the buttons appear together.
  if (!saved || saved.subscribed === undefined) return null;
  // The menu of an archived post has items for its editors only.
  if (saved.archived) return isAllowedToEdit && <PostMoreButton post={saved} />;
  return (
    <>
      <PostMoreButton post={saved} />
      {isAllowedToEdit && <EditButton withText={withText} />}
      <div ref={viewportRef}>
        <PostSubscribeButton postId={saved.id} subscribed={saved.subscribed} withText={withText} />
      </div>
    </>
  );
}
