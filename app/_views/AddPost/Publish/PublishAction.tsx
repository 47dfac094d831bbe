import { DockedBar } from 'app/_components/DockedBar';
import { useInFlightAttachments } from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { leftOut } from 'app/_components/Post/PostContext/receiveForm';
import { RemovedFieldsBanner } from 'app/_components/Post/PostFormFields/RemovedFieldsBanner';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { Translate, useTranslate } from 'app/_translate';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { usePostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import { type ReactNode, useState } from 'react';
import { type Published, usePublishPostWithinPostContext } from './usePublishPostWithinPostContext';

interface PublishActionProps {
  /** The post's URL, and the keys of the lists that it joins. */
  destination: (published: Published) => { url: string; lists: string[] };
  /** Renders the button with these props. */
  children: (button: { onClick: () => void; 'aria-disabled': boolean }) => ReactNode;
}

/** What both publish buttons share: the upload check, the blocking toast and opening the post. */
export function PublishAction({ destination, children }: PublishActionProps) {
  const { publishPostWithinContext, loading } = usePublishPostWithinPostContext();
  const { state, news, hasUnreadNotice } = usePostContextState();
  const { hasPendingFileUploads } = useInFlightAttachments();
  const { setShouldRefetchList, openDetails } = useSplitPaneActions();
  const register = usePostListRefetchContext();
  const message = useTranslate({ id: 'publishing_post' });
  const [isTooEarly, setTooEarly] = useState(false);
  if (isTooEarly && !hasPendingFileUploads) setTooEarly(false);

  function onPublished(published: Published) {
    const { url, lists } = destination(published);
    setShouldRefetchList(true);
    register?.setShouldRefetchPostList(
      [...lists, PostListType.drafts].map((key) => ({ key, shouldRefetch: true })),
    );
    openDetails(url);
  }

  function publish() {
    if (hasUnreadNotice) return;
    if (hasPendingFileUploads) setTooEarly(true);
    else void publishPostWithinContext(onPublished);
  }

  return (
    <Bar>
      {loading && <SavingToast message={message} />}
      {isTooEarly && (
        <FullWidthBanner>
          <Translate id="pending_comment_uploads_error" />
        </FullWidthBanner>
      )}
      {news && !news.contested.length && (
        <FullWidthBanner>
          <Translate id="draft_was_continued" />
        </FullWidthBanner>
      )}
      <RemovedFieldsBanner removed={leftOut(state)} />
      {children({ onClick: publish, 'aria-disabled': hasUnreadNotice })}
    </Bar>
  );
}

const Bar = styled(DockedBar)`
  flex-direction: column;
  padding: 0.5rem 0;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
